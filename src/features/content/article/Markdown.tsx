/*
 * Turns the Markdown text of an article into native elements. The lexer splits the text into block
 * tokens, and each type of block is drawn by its own branch or component. Quotes and list items
 * hold blocks themselves, so they go back through the same path, to any depth. Paragraphs are cut
 * at their pictures, since those need a view of their own, while running text is left to
 * MarkdownText. Tables scroll sideways when their columns need more room than the page has.
 */
import { Image } from 'expo-image';
import { lexer, type Token, type Tokens } from 'marked';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getURLPicturePath } from '@/app/media/webAddresses';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLSeparator, NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { openURL } from '@/ui/shared/links/openURL';
import { usePicture } from '@/ui/shared/pictures/usePicture';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { addAlpha } from '@/ui/theme/colors';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { MarkdownText } from './MarkdownText';

// The library only reads the text. Its own elements would open any link unchecked, lose the font
// of nested styles and hide headings from screen readers.

export const Markdown = ({ content }: { content: string }) => (
  <Blocks tokens={lexer(content, { gfm: true })} />
);

/**
 * Tokens have no id, so their place serves as the key. List items use the tight form, with a gap
 * of 6 instead of 14.
 */
function Blocks({ tokens = [], isTight = false }: { tokens?: Token[]; isTight?: boolean }) {
  return (
    <View style={isTight ? styles.tight : styles.blocks}>
      {tokens.map((token, place) => (
        <Block key={place} token={token} />
      ))}
    </View>
  );
}

function Block({ token }: { token: Tokens.Generic }) {
  // Read before the switch, because a hook may not be called in only some of the branches.
  const borderColor = useNVLTheme().palette.neutral.raw;
  switch (token.type) {
    // These have nothing to draw here: blank lines, link definitions that the lexer has already
    // applied, and the checkbox of a task, which List shows as the marker.
    case 'space':
    case 'def':
    case 'checkbox':
      return null;
    // Depths 1 and 2 become heading level 2 and all deeper ones level 3. The size follows the
    // depth on its own: 1 gives 23, 2 gives 19, and 3 to 6 give 16.
    case 'heading':
      return (
        <NVLLabel
          headingLevel={token.depth > 2 ? 3 : 2}
          style={[styles.heading, headingSizes[Math.min(token.depth, 3) - 1]]}
        >
          <MarkdownText tokens={token.tokens} face={{ fontWeight: '700' }} />
        </NVLLabel>
      );
    case 'list':
      return <List list={token as Tokens.List} />;
    case 'table':
      return <MarkdownTable table={token as Tokens.Table} />;
    case 'hr':
      return <NVLSeparator />;
    case 'blockquote':
      return (
        <NVLViewSurface style={[styles.quote, { borderColor }]}>
          <Blocks tokens={token.tokens} />
        </NVLViewSurface>
      );
    // The text is shown as it stands, without MarkdownText, so Markdown signs and entities in code
    // stay visible.
    case 'code':
      return (
        <NVLViewSurface style={[styles.codeBlock, { borderColor }]}>
          <NVLLabel selectable style={styles.code}>
            {token.text}
          </NVLLabel>
        </NVLViewSurface>
      );
    default:
      // Paragraphs and the text of tight list items bring tokens of their own. A block without
      // any, such as HTML, is wrapped as a single token, and MarkdownText then shows it as
      // written.
      return <Paragraph tokens={token.tokens ?? [token]} />;
  }
}

/** A picture cannot be nested in a text, so it splits the paragraph. */
function Paragraph({ tokens }: { tokens: Token[] }) {
  // An array is a run of text and gets one label. Anything else is a picture, whose fields are the
  // props of MarkdownPicture.
  return splitAtPictures(tokens).map((piece, place) =>
    Array.isArray(piece) ? (
      <NVLLabel key={place} style={styles.text}>
        <MarkdownText tokens={piece} />
      </NVLLabel>
    ) : (
      <MarkdownPicture key={place} {...piece} />
    ),
  );
}

function List({ list }: { list: Tokens.List }) {
  // A task shows its box even in a numbered list. Otherwise the number counts on from the list's
  // start: a list that starts at 3 gives its second item "4.".
  const markerOf = ({ task, checked }: Tokens.ListItem, place: number) => {
    if (task) return checked ? '☑' : '☐';
    return list.ordered ? `${Number(list.start) + place}.` : '•';
  };
  return (
    <View role="list" style={styles.tight}>
      {list.items.map((item, place) => (
        <View key={place} role="listitem" style={styles.item}>
          <NVLLabel themeShadeAlt="c1" style={styles.marker}>
            {markerOf(item, place)}
          </NVLLabel>
          <View style={styles.itemText}>
            <Blocks tokens={item.tokens} isTight />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Indexed by depth minus one, with the last entry serving every depth from 3 on.
 */
const headingSizes = [
  { fontSize: 23, lineHeight: 30 },
  { fontSize: 19, lineHeight: 26 },
  { fontSize: 16, lineHeight: 24 },
];

/**
 * The link is set only if the picture stood inside a link.
 */
type Picture = { source: string; description?: string; link?: string };

/**
 * Finds a picture that is alone in its token, however deeply it is wrapped. For
 * [![Boat](boat.jpg)](/trip) the link's only child is the image, so the result has the source
 * boat.jpg, the description Boat and the link /trip.
 */
function toPicture(token: Tokens.Generic): Picture | undefined {
  if (token.type === 'image') return { source: token.href, description: token.text };
  // A second child means that there is text or another picture beside it, so the token is left in
  // the running text.
  const [only, second] = token.tokens ?? [];
  const picture = only && !second ? toPicture(only) : undefined;
  // Only a link adds something. Other wrappers, such as bold, hand the picture on unchanged.
  return picture && token.type === 'link' ? { ...picture, link: token.href } : picture;
}

/** A paragraph as its runs of text and the pictures between them. */
function splitAtPictures(tokens: Token[]): (Token[] | Picture)[] {
  // "Before ![a](a.jpg) after" becomes three pieces: a run with "Before ", the picture, and a run
  // with " after".
  const pieces: (Token[] | Picture)[] = [];
  for (const token of tokens) {
    const picture = toPicture(token);
    const last = pieces.at(-1);
    // Text joins the run before it, or starts a new one at the beginning or after a picture. Blank
    // text cannot start a run, so the space between two pictures leaves no empty label.
    if (picture) pieces.push(picture);
    else if (Array.isArray(last)) last.push(token);
    else if (token.raw.trim()) pieces.push([token]);
  }
  return pieces;
}

type MarkdownPictureProps = {
  source: string;
  description?: string;
  /** Where a press leads. Without it the picture opens in the viewer. */
  link?: string;
};

/** A picture of an article, as wide as the text and in its own proportions. */
function MarkdownPicture({ source, description, link }: MarkdownPictureProps) {
  const { localText } = useTranslation('General');
  // The resolved address is used both here and in the viewer, so both show the same picture.
  const uri = getURLPicturePath(source);
  const picture = usePicture(uri);
  // 16:9 holds the place until the picture has loaded. Then 800 by 600 gives about 1.33, while a
  // width or height of 0 is ignored because it gives no usable ratio.
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  if (!picture) return null;
  // The label falls back with || and not ??, since a picture without a description has an empty
  // string there. The link's address comes next, then the general wording.
  return (
    <Touchable
      role={link ? 'link' : 'button'}
      aria-label={description || link || localText.enlarge}
      activeOpacity={0.8}
      onPress={() =>
        link ? openURL(link) : openRoute('ImageViewerScreen', { imageSource: { uri } })
      }
    >
      <Image
        {...picture}
        onLoad={({ source: { width, height } }) =>
          width && height && setAspectRatio(width / height)
        }
        style={[styles.picture, { aspectRatio }]}
      />
    </Touchable>
  );
}

/**
 * The least width per column, used to work out when a table has to scroll.
 */
const narrowestColumn = 96;

function MarkdownTable({ table }: { table: Tokens.Table }) {
  const borderColor = addAlpha(useNVLTheme().palette.surface.on, 0.2);
  // Five columns ask for at least 480, so on a page 360 wide the table scrolls. Two ask for 192,
  // and the table fills the page instead. The header is row 0, and the rows after it get a line
  // above them.
  return (
    <ScrollView
      horizontal
      contentContainerStyle={[styles.scroll, { minWidth: table.header.length * narrowestColumn }]}
    >
      <NVLViewSurface role="table" style={[styles.table, { borderColor }]}>
        {[table.header, ...table.rows].map((cells, row) => (
          <View key={row} role="row" style={[styles.row, row > 0 && styles.ruled, { borderColor }]}>
            {cells.map(({ tokens, header, align }, column) => (
              <View key={column} role={header ? 'columnheader' : 'cell'} style={styles.cell}>
                <NVLLabel
                  themeShade="surface"
                  style={[styles.tableText, header && styles.head, { textAlign: align ?? 'left' }]}
                >
                  <MarkdownText tokens={tokens} />
                </NVLLabel>
              </View>
            ))}
          </View>
        ))}
      </NVLViewSurface>
    </ScrollView>
  );
}

/**
 * The heading's margins add to the gap of 14 between blocks: 24 above it and 10 below, which ties
 * it to the text that follows. The marker shares the line height of 25 with the text, so both
 * stand on the same line.
 */
const styles = StyleSheet.create({
  blocks: { gap: 14 },
  tight: { gap: 6 },
  text: { lineHeight: 25, textAlign: 'left' },
  heading: { marginTop: 10, marginBottom: -4, fontWeight: '700', textAlign: 'left' },
  quote: { padding: 14, borderLeftWidth: 4 },
  codeBlock: { padding: 12, borderWidth: 1 },
  code: {
    fontFamily: foundFontFamily({ fontFamilyGroup: 'FragmentMono' }),
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'left',
  },
  item: { flexDirection: 'row', gap: 8 },
  marker: { minWidth: 18, flexShrink: 0, lineHeight: 25, fontWeight: '700' },
  itemText: { flex: 1 },
  picture: { width: '100%', borderRadius: 8 },
  scroll: { width: '100%' },
  table: { flex: 1, borderWidth: 1 },
  row: { flexDirection: 'row' },
  ruled: { borderTopWidth: 1 },
  cell: { flex: 1, paddingHorizontal: 12, paddingVertical: 10 },
  tableText: { fontSize: 14, lineHeight: 20 },
  head: { fontWeight: '700' },
});
