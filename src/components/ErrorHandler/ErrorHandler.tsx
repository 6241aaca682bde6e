import { useReturns } from '@sellvane/platform/navigation/useReturns';
import { ScreenLoads } from '@sellvane/platform/requests/failedLoads';
import { followLineReturns } from '@sellvane/platform/requests/lineReturns';
import { Component, type ReactNode, useEffect, useState } from 'react';
import { queryClient } from '#/core/queryClient';
import { errorToReport } from '#/core/reporting';
import { recordError, writeCrashLog } from '#/core/services/crashReports';
import { ErrorContent } from './ErrorContent';

interface Props {
  children?: ReactNode;
  /** In place of drawing the children anew, which is what "Try Again" does. */
  onTryAgain?: () => void;
  /** With each new value, children that have failed are drawn anew; so they are when the line returns. */
  visit?: number;
  /** What the children list, where it can be changed above them. A new record counts like a new visit. */
  search?: object;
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

  componentDidUpdate({ visit, search }: Props) {
    const isNewTry = visit !== this.props.visit || search !== this.props.search;
    if (this.state.hasFailed && isNewTry) this.drawAnew();
  }

  drawAnew = () => {
    // An answer that cannot be drawn would be kept for a day, over restarts. What has failed no longer follows its answers.
    queryClient.removeQueries({ type: 'inactive' });
    this.setState({ hasFailed: false });
  };

  render() {
    const { children, onTryAgain = this.drawAnew, visit } = this.props;
    if (!this.state.hasFailed) return children;
    return (
      <>
        {visit === undefined ? null : <LineWatch onReturn={this.drawAnew} />}
        <ErrorContent onTryAgain={onTryAgain} />
      </>
    );
  }
}

/** In a browser the code of a screen may be missing for want of a line. */
function LineWatch({ onReturn }: { onReturn: () => void }) {
  useEffect(() => followLineReturns(onReturn), [onReturn]);
  return null;
}

/** Lets a screen fail by itself: the tab bar and the way back stay, and coming back to it, or the line's return, is another try. */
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
