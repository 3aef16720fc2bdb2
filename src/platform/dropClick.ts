/** Call it as a drag ends. On a phone a drag cancels the press by itself. */
export function dropClick() {}
