import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';

const mayRead = 1;

/** Shows a PDF file in the app that the member uses for such. Fails when there is none. */
export async function viewPdf(path: string): Promise<void> {
  const data = new File(path).contentUri;
  const type = 'application/pdf';
  await startActivityAsync('android.intent.action.VIEW', { data, type, flags: mayRead });
}
