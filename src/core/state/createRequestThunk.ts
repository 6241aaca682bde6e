import { createAsyncThunk, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import { lateFailure, newestOnly } from '@sellvane/platform/requests/lateAnswers';
import { useEffect, useState } from 'react';
import { type RootState, useAppDispatch } from './hooks';

type Request<Result, Input> = (input: Input, signal: AbortSignal) => Promise<Result>;

/**
 * A request whose answer goes to the central store. Its failure stays the error that was thrown, with its kind.
 * `useDispatchRead` ends it with its screen.
 */
export const createRequestThunk = <Result, Input = void>(type: string, request: Request<Result, Input>) =>
  createAsyncThunk<Result, Input, { serializedErrorType: Error }>(
    type,
    (input, { signal }) => request(input, signal),
    { serializeError: failure => (isAborted(failure) ? lateFailure() : (failure as Error)) },
  );

/** The same for requests that replace one another: all but the newest fail as late. */
export function createNewestThunk<Result, Input = void>(type: string, request: Request<Result, Input>) {
  const newest = newestOnly();
  return createRequestThunk<Result, Input>(type, (input, outer) =>
    newest(signal => request(input, signal), outer),
  );
}

const isAborted = (failure: unknown) => Object(failure).name === 'AbortError';

/** Dispatches reads that only this component waits for: they end with it, and fail as late. */
export function useDispatchRead() {
  const dispatch = useAppDispatch();
  const [reads] = useState(() => new Set<Read>());
  useEffect(() => () => reads.forEach(read => read.abort()), [reads]);

  return <Started extends Read>(thunk: ThunkAction<Started, RootState, undefined, UnknownAction>) => {
    const read = dispatch(thunk);
    reads.add(read);
    return read;
  };
}

interface Read {
  abort: () => void;
}
