let mark = 0;

/** Differs from an earlier reading once the session has ended or another account was chosen. */
export const sessionMark = () => mark;

export function renewSessionMark() {
  mark += 1;
}
