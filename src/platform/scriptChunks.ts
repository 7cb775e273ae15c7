/** On a phone all code is in one bundle. */
export function guardScriptChunks(): void {}
