/** A page opens beside the app, in a tab of its own, and nothing tells when that is closed. */
export async function openInAppBrowser(url: string, _barColor: string): Promise<void> {
  window.open(url, '_blank', 'noopener');
}
