/** Fails when the work takes longer than it may. */
export function withTimeLimit<Result>(work: Promise<Result>, milliseconds: number, failure: () => Error) {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(failure()), milliseconds);
  });
  return Promise.race([work, limit]).finally(() => clearTimeout(timer));
}
