type ChunkLoader = ((paths: string | string[]) => Promise<void>) & {
  isReady?(paths: string[]): boolean;
};

/** The addresses of scripts in whose place a page has arrived. */
const broken = new Set<string>();

function loadAgain(address: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), { src: address });
    broken.delete(address);
    script.onload = () => resolve();
    script.onerror = () => {
      broken.add(address);
      reject(new Error(`Could not load ${address}`));
    };
    document.head.append(script);
  });
}

/**
 * A hotel's portal responds to the request for a script with its own page, and the bundler's loader
 * counts that chunk as loaded for good. With this guard the import fails, and the next one asks again.
 */
export function guardScriptChunks(): void {
  const scope = globalThis as { __loadBundleAsync?: ChunkLoader };
  const load = scope.__loadBundleAsync;
  if (!load) return;
  addEventListener('error', (event) => {
    if (!(event.error instanceof SyntaxError)) return;
    if (!event.filename.includes('/_expo/static/js/')) return;
    broken.add(event.filename);
    event.preventDefault();
  });

  let repair: Promise<unknown> | undefined;
  const guarded: ChunkLoader = async (paths) => {
    await load(paths);
    repair ??= Promise.allSettled([...broken].map(loadAgain)).then(() => {
      repair = undefined;
    });
    await repair;
    if (broken.size > 0) throw new Error('A page has arrived in place of a script');
  };
  guarded.isReady = (paths) => !repair && broken.size === 0 && Boolean(load.isReady?.(paths));
  scope.__loadBundleAsync = guarded;
}
