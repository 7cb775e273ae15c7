/*
 * Draws an article's Markdown as native elements, starting from the block tokens that the lexer
 * returns. One switch picks the element for each block, and quotes and list items send their inner
 * blocks through it again. Paragraphs are split into runs of text and pictures, which go to
 * separate components, as tables do.
 */
import { lexer, type Token, type Tokens } from 'marked';
import { StyleSheet, View } from 'react-native';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSeparator';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';
import { MarkdownPicture } from './MarkdownPicture';
import { MarkdownTable } from './MarkdownTable';
import { MarkdownText } from './MarkdownText';
import { splitAtPictures } from './splitAtPictures';

// The library only reads the text. Its own elements would open any link unchecked, lose the font
// of nested styles and hide headings from screen readers.

export const Markdown = ({ content }: { content: string }) => (
  <Blocks tokens={lexer(content, { gfm: true })} />
);

/**
 * The place is the key because tokens have no id. List items ask for the tight gap, 6 instead of
 * 14.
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
  // The hook stands above the switch so that it runs for every type of token, in the same order on
  // each render.
  const borderColor = useContextTheme().palette.neutral.raw;
  switch (token.type) {
    // Nothing is drawn for blank lines and link definitions. A checkbox is skipped because List
    // already shows it as the item's marker.
    case 'space':
    case 'def':
    case 'checkbox':
      return null;
    // The level is 2 for depths 1 and 2 and 3 below that, while the size has three steps. A
    // heading of depth 5 thus gets level 3 and the size 16.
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
    // Code bypasses MarkdownText, so its signs and entities are kept exactly, and the reader can
    // select it to copy.
    case 'code':
      return (
        <NVLViewSurface style={[styles.codeBlock, { borderColor }]}>
          <NVLLabel selectable style={styles.code}>
            {token.text}
          </NVLLabel>
        </NVLViewSurface>
      );
    default:
      // A block without inner tokens is passed as its own single token, so that its text still
      // shows instead of an empty paragraph.
      return <Paragraph tokens={token.tokens ?? [token]} />;
  }
}

/** A picture cannot be nested in a text, so it splits the paragraph. */
function Paragraph({ tokens }: { tokens: Token[] }) {
  // The pieces keep their order. Arrays are runs of text, and the other pieces are spread as the
  // props of a picture.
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
  // The task's box takes the place of a number or bullet. Numbers count from the list's start, so
  // with a start of 5 the item at place 2 shows "7.".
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
 * One entry each for depths 1 and 2, and the last for all deeper headings.
 */
const headingSizes = [
  { fontSize: 23, lineHeight: 30 },
  { fontSize: 19, lineHeight: 26 },
  { fontSize: 16, lineHeight: 24 },
];

/**
 * With the gap of 14, the heading's margins leave 24 above and 10 below it. The equal line heights
 * of marker and text keep an item's first line level with its marker.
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
});
