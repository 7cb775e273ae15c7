import { saveFile } from './browser/files';

/** A browser that cannot share the file downloads it. */
export async function shareFile(path: string, name: string, type: string): Promise<void> {
  const file = new File([await (await fetch(path)).blob()], name, { type });
  if (!navigator.canShare?.({ files: [file] })) return saveFile(file);
  await navigator.share({ files: [file] }).catch((error: Error) => {
    const isDismissed = error.name === 'AbortError';
    if (!isDismissed) saveFile(file);
  });
}
