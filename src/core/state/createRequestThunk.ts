import { createAsyncThunk } from '@reduxjs/toolkit';

/** A request whose answer goes to the central store. Its failure stays the error that was thrown, with its kind. */
export const createRequestThunk = <Result, Input = void>(
  type: string,
  request: (input: Input) => Promise<Result>,
) =>
  createAsyncThunk<Result, Input, { serializedErrorType: Error }>(type, request, {
    serializeError: failure => failure as Error,
  });
