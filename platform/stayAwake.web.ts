/** Browsers go on in the background. */
export function stayAwake(_reason: string, _isWanted: boolean) {}
