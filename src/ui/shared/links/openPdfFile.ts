import { viewPdf } from '@/platform/pdfViewer';
import { showToast } from '@/ui/shared/toast/toast';

/** Shows a downloaded PDF file, or tells the member why it cannot be shown. Never rejects. */
export async function openPdfFile(path: string): Promise<void> {
  try {
    await viewPdf(path);
  } catch (error) {
    await showToast(error instanceof Error ? error.message : String(error));
  }
}
