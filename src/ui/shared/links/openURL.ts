import { CrashReporter } from '@/app/CrashReporter';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import { openInAppBrowser } from '@/platform/inAppBrowser';
import { openLink } from '@/platform/links';
import { showToast } from '@/ui/shared/toast/toast';
import { getCurrentPalette } from '@/ui/theme/PVLThemeProvider';

const isWebLink = (url: string): boolean => /^https?:\/\//i.test(url);

/** Clubs write links themselves. This one would run as code, whatever blanks it hides behind. */
const isCode = (url: string): boolean =>
  /^(javascript|data|vbscript):/i.test(url.replace(/[^!-~]/g, ''));

async function openUrlInAppBrowser(url: string): Promise<void> {
  try {
    await openInAppBrowser(url, getCurrentPalette().s1.raw);
  } catch {
    await openLink(url);
  }
}

/** Opens any link, or tells the member that it cannot be opened. Never rejects. */
export async function openURL(url?: string | null): Promise<void> {
  try {
    if (url && isWebLink(url)) return await openUrlInAppBrowser(url);
    if (url && !isCode(url) && (await openLink(url))) return;
    // The rest of a club's link names the member, and proves it to the linked site.
    const address = url?.replace(/[?#].*/s, '');
    CrashReporter.leaveBreadcrumb("[UriUtils-L01] Can't handle url", { url: address });
  } catch (error) {
    CrashReporter.notifyError(error);
  }
  await showToast(getCurrentTranslations().UriUtils.errorCannotOpenLink);
}
