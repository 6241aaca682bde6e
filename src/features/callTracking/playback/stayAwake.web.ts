/** A browser plays on while the screen is dark. */
export function stayAwake(_isWanted: boolean) {}
