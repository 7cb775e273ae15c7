/** Shows a PDF file in a tab of its own, or saves it where the browser allows no new tab. */
export async function viewPdf(path: string): Promise<void> {
  if (window.open(path, '_blank')) return;
  const link = document.createElement('a');
  link.href = path;
  link.download = 'document.pdf';
  link.click();
}
