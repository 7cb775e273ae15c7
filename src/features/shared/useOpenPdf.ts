import { useAction } from '@/app/loading/useAction';
import { openPdfFile } from '@/ui/shared/links/openPdfFile';
import { showToast } from '@/ui/shared/toast/toast';

/** Downloads a document and opens it in the PDF viewer, also when the member has left meanwhile. */
export function useOpenPdf<A extends unknown[]>(
  download: (...values: A) => Promise<string>,
  errorText: string,
): [open: (...values: A) => void, isDownloading: boolean] {
  return useAction(
    (...values: A) => download(...values).then((path) => void openPdfFile(path)),
    () => void showToast(errorText),
  );
}
