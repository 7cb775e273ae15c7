import { getContentUriAsync } from 'expo-file-system/legacy';
import { startActivityAsync } from 'expo-intent-launcher';

const mayRead = 1;

/** Shows a PDF file in the app that the member uses for such. Fails when there is none. */
export async function viewPdf(path: string): Promise<void> {
  const data = await getContentUriAsync(path);
  const type = 'application/pdf';
  await startActivityAsync('android.intent.action.VIEW', { data, type, flags: mayRead });
}
