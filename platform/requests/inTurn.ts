/** Makes a queue: each step begins when the one before has ended, well or badly. */
export function inTurn() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(step: () => Promise<Result>): Promise<Result> => {
    const result = last.then(step);
    last = result.catch(() => {});
    return result;
  };
}
