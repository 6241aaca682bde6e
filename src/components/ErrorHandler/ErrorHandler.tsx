import { useReturns } from '@sellvane/platform/navigation/useReturns';
import { ScreenLoads } from '@sellvane/platform/requests/failedLoads';
import { Component, type ReactNode, useState } from 'react';
import { errorToReport } from '#/core/reporting';
import { recordError, writeCrashLog } from '#/core/services/crashReports';
import { ErrorContent } from './ErrorContent';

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

/** Lets a screen fail by itself: the tab bar and the way back stay, and coming back to it is another try. */
export function ScreenErrorHandler({ children }: { children: ReactNode }) {
  const [loads] = useState(() => new Set<() => void>());
  return (
    <ScreenLoads value={loads}>
      <ErrorHandler visit={useReturns()}>{children}</ErrorHandler>
    </ScreenLoads>
  );
}

/** Reports what an error boundary caught. Answers of the marketplace may be thrown as well as errors. */
export function myErrorHandler(caught: unknown) {
  const error = errorToReport(messageOf(caught), caught);
  writeCrashLog(error.message);
  recordError(error);
}

const messageOf = (caught: unknown) => {
  const { message } = Object(caught) as { message?: unknown };
  return typeof message === 'string' ? message : String(JSON.stringify(caught));
};
