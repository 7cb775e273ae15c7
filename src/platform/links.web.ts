import { getPageWindow } from './pageWindow';
import { splitPageAddress } from './splitPageAddress';

/** Reads the link and removes it from the address: a reload is no second link. */
function takeLink(): string | null {
  const { location, history } = getPageWindow();
  const { link, address } = splitPageAddress(location.href);
  if (link) history.replaceState(history.state, '', address);
  return link;
}

/** The link that opened the app. It is handed out once. */
export const takeLaunchLink = async (): Promise<string | null> => takeLink();

/** Calls `listener` with each link that reaches the running app. */
export function followLinks(listener: (url: string) => void): { remove(): void } {
  const handOver = () => {
    const link = takeLink();
    if (link) listener(link);
  };
  const page = getPageWindow();
  page.addEventListener('hashchange', handOver);
  return { remove: () => page.removeEventListener('hashchange', handOver) };
}

const doublePressInMs = 1000;
let launchedAt = Number.NEGATIVE_INFINITY;

/** A browser refuses the second launch of a double press, and logs it as an error. */
function launchApp(url: string): void {
  if (performance.now() - launchedAt < doublePressInMs) return;
  launchedAt = performance.now();
  location.href = url;
}

/** Hands a link to the app that can open it. Resolves with false when there is none. */
export async function openLink(url: string): Promise<boolean> {
  const scheme = /^[a-z][\w+.-]*(?=:)/i.exec(url)?.[0].toLowerCase() ?? '';
  if (scheme.startsWith('com.vireloft')) getPageWindow().location.hash = `link=${url}`;
  else if (['http', 'https'].includes(scheme)) window.open(url, '_blank', 'noopener');
  else if (['tel', 'mailto', 'sms', 'geo', 'maps'].includes(scheme)) launchApp(url);
  else return false;
  return true;
}
