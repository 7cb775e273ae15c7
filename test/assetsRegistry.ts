/** Pictures need no registry in a browser: the bundler gives their addresses. */
const assets: unknown[] = [];
export const registerAsset = (asset: unknown): number => assets.push(asset);
export const getAssetByID = (id: number): unknown => assets[id - 1];
