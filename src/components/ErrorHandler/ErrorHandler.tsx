import { Component, type ReactNode } from 'react';
import { ErrorContent } from './ErrorContent';
import { myErrorHandler } from './myErrorHandler';

interface Props {
  children?: ReactNode;
  /** In place of drawing the children anew, which is what "Try Again" does. */
  onTryAgain?: () => void;
  /** With each new value, children that have failed are drawn anew. */
  visit?: number;
}

/** Draws the error screen in place of its children once one of them has failed. */
export class ErrorHandler extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    myErrorHandler(error);
  }

  componentDidUpdate({ visit }: Props) {
    if (this.state.hasFailed && visit !== this.props.visit) this.drawAnew();
  }

  drawAnew = () => this.setState({ hasFailed: false });

  render() {
    const { children, onTryAgain = this.drawAnew } = this.props;
    return this.state.hasFailed ? <ErrorContent onTryAgain={onTryAgain} /> : children;
  }
}
