// A page has no links of the app's own scheme, so its address carries them as its last part:
// "/?link=com.vireloft://planning" for the start, "#link=com.vireloft://planning" at any time.
const linkPart = /[?#&]link=(.*)$/;

const readLink = (address: string): string | null => {
  const text = linkPart.exec(address)?.[1];
  if (!text) return null;
  return text.includes('://') ? text : new URLSearchParams(`link=${text}`).get('link');
};

/** Reads the link and removes it from the address: a reload is no second link. */
function takeLink(): string | null {
  const link = readLink(location.href);
  if (link) history.replaceState(history.state, '', location.href.replace(linkPart, ''));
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
  window.addEventListener('hashchange', handOver);
  return { remove: () => window.removeEventListener('hashchange', handOver) };
}

/** Hands a link to the app that can open it. Answers false when there is none. */
export async function openLink(url: string): Promise<boolean> {
  const scheme = /^[a-z][\w+.-]*(?=:)/i.exec(url)?.[0].toLowerCase() ?? '';
  if (scheme.startsWith('com.vireloft')) location.hash = `link=${url}`;
  else if (['http', 'https'].includes(scheme)) window.open(url, '_blank', 'noopener');
  else if (['tel', 'mailto', 'sms', 'geo', 'maps'].includes(scheme)) location.href = url;
  else return false;
  return true;
}
