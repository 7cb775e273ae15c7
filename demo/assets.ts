/** Files that only a club in Node can read, see `nodeAssets.ts`. Undefined means no such name. */
export type Assets = {
  /** SVG content on a field of 128 by 128. */
  readIcon(name: string): Promise<string | undefined>;
  readClip(fileName: string): Promise<Uint8Array<ArrayBuffer> | undefined>;
};

/** Inside a browser test every icon is a plain ball, and there are no clips. */
export const fallbackAssets: Assets = {
  readIcon: async () => '<circle cx="64" cy="70" r="52" fill="#f5b13d"/>',
  readClip: async () => undefined,
};
