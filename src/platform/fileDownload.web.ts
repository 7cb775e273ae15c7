type DownloadOptions = { headers: Record<string, string>; fileExtension: string };
export type DownloadedFile = { path: string };

/** Loads a file into the page's memory. Rejects with the response unless its status is 200. */
export async function downloadFile(
  url: string,
  { headers }: DownloadOptions,
): Promise<DownloadedFile> {
  const answer = await fetch(url, { headers });
  if (answer.status !== 200) throw answer;
  return { path: URL.createObjectURL(await answer.blob()) };
}
