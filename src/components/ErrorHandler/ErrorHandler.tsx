import { Component, type ReactNode } from 'react';
import { ErrorContent } from './ErrorContent';
import { myErrorHandler } from './myErrorHandler';

interface Props {
  children?: ReactNode;
}

/** Draws the crash screen in place of its children once one of them has failed. Only a restart brings them back. */
export class ErrorHandler extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    myErrorHandler(error);
  }

  render() {
    return this.state.hasFailed ? <ErrorContent /> : this.props.children;
  }
}
