import { isRecord } from '@/app/validation';
import { readProps, type TemplateProps } from './readProps';

type TemplateElement = { name: string; props: TemplateProps };

const boldText = { fontWeight: 'bold', textAlign: 'left' };

/** "https://… Title": the title is all that follows the first blank. */
function parseLink(text: string): TemplateElement {
  const [url, ...words] = text.split(' ');
  const title = words.length > 0 ? { title: words.join(' ') } : {};
  return { name: 'ButtonLabelLink', props: { url, ...title } };
}

/** "img <address> <1 hides the shadow> <ratio>" */
function parsePicture(text: string): TemplateElement {
  const [, imageUrl, shadowFlag, ratioText = ''] = text.split(' ');
  const aspectRatio = Number.parseFloat(ratioText);
  const ratio = Number.isFinite(aspectRatio) && aspectRatio > 0 ? { aspectRatio } : {};
  return { name: 'ImageRatio', props: { imageUrl, hideShadow: shadowFlag === '1', ...ratio } };
}

/** The component that an entry of a template asks for, or null when it asks for none. */
export function parseEntry(
  entry: unknown,
  isRegistered: (name: string) => boolean,
): TemplateElement | null {
  const { name, props } = isRecord(entry) ? entry : { name: entry, props: undefined };
  if (typeof name !== 'string') return null;
  if (isRegistered(name)) return { name, props: readProps(props) };
  if (name.startsWith('http')) return parseLink(name);
  if (name.startsWith('img ')) return parsePicture(name);
  if (name.startsWith('txt ')) {
    return { name: 'Label', props: { children: name.slice('txt '.length), style: [boldText] } };
  }
  return null;
}
