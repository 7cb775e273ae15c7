/*
 * Turns parsed HTML into the app's labels, links, pictures and separators. Nodes are first grouped
 * into lines of inline content and block elements. A line becomes one label made of styled pieces,
 * while a block works out its style and hands its children back to the same grouping, so nesting
 * of any depth is handled by recursion. Two things travel down on the way: the look, which holds
 * the label's tag and shade, and the styles inherited from the elements above.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View } from 'react-native';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { type LabelStyle, type LabelTag, PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { openURL } from '@/ui/shared/links/openURL';
import { linkColor, TextLink } from '@/ui/shared/links/TextLink';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { type HtmlStyle, htmlStyle, legibleColor } from './htmlStyle';
import { htmlLines, htmlText } from './htmlText';
import { type HtmlElement, type HtmlNode, parseHtml } from './parseHtml';

/** How the texts of one stretch look. */
type Look = { tag?: LabelTag; themeShade: PVLShade; style?: StyleProp<LabelStyle> };
/**
 * `look` is what the app decides about a text, `inherited` what the HTML's author asked for. They
 * stay apart because colours are checked against the shade before they are used.
 */
type Context = { look: Look; inherited: HtmlStyle };

type PVLRenderHtmlProps = {
  html?: string | null;
  contentWidth: number;
  themeShade?: PVLShade;
  baseStyle?: StyleProp<LabelStyle>;
};

/** Renders a text in HTML with the app's own texts and pictures: nothing in it can run. */
export function PVLRenderHtml({
  html,
  contentWidth,
  themeShade = 's1',
  baseStyle,
}: PVLRenderHtmlProps) {
  if (!html) return null;
  return (
    <View style={[styles.column, { maxWidth: contentWidth }]}>
      <HtmlNodes nodes={parseHtml(html)} look={{ themeShade, style: baseStyle }} inherited={{}} />
    </View>
  );
}

/**
 * An array is a run of inline nodes, anything else a block element. Places serve as keys because
 * nodes have no identity of their own.
 */
const HtmlNodes = ({ nodes, ...context }: Context & { nodes: HtmlNode[] }) =>
  htmlLines(nodes).map((line, place) =>
    Array.isArray(line) ? (
      <HtmlLine key={place} nodes={line} {...context} />
    ) : (
      <HtmlBlock key={place} element={line} {...context} />
    ),
  );

function HtmlLine({ nodes, look, inherited }: Context & { nodes: HtmlNode[] }) {
  const surface = useContextTheme().palette[look.themeShade];
  const pieces = htmlText(nodes, inherited);
  // A line that yields no text gets no label, which would otherwise add an empty row and its gap
  // to the column.
  if (pieces.length === 0) return null;
  // Alignment is set on the label, as it has no effect on a text nested in another. The other
  // styles can differ within a line and go to the pieces.
  const { textAlign } = inherited;
  return (
    <PVLLabel {...look} style={[look.style, textAlign && { textAlign }]}>
      {pieces.map(({ text, address, style }, place) => {
        const { color, fontWeight, fontStyle, textDecorationLine } = style;
        // Weight and slant pick a font family instead of being passed on as styles. A piece with
        // neither keeps the label's font.
        const pieceStyle = [
          textDecorationLine && { textDecorationLine },
          (fontWeight || fontStyle) && { fontFamily: foundFontFamily({ fontWeight, fontStyle }) },
        ];
        // Links take the app's link colour, made legible on this surface, and ignore the colour
        // that the author chose.
        return address ? (
          <TextLink
            key={place}
            address={address}
            onPress={openURL}
            style={[pieceStyle, { color: legibleColor(linkColor, surface) }]}
          >
            {text}
          </TextLink>
        ) : (
          <Text
            key={place}
            style={[pieceStyle, !!color && { color: legibleColor(color, surface) }]}
          >
            {text}
          </Text>
        );
      })}
    </PVLLabel>
  );
}

/**
 * A Map finds only its own entries, so a tag such as "constructor" yields undefined and keeps the
 * look it was given.
 */
const headingTags = new Map<string, LabelTag>([
  ['h1', 'h4'],
  ['h2', 'h5'],
  ['h3', 'h6'],
  ['h4', 'b4'],
]);

function HtmlBlock({ element, look, inherited }: Context & { element: HtmlElement }) {
  const { tag, attributes, children } = element;
  if (tag === 'img') return <HtmlPicture {...attributes} />;
  if (tag === 'hr') return <PVLSeparator />;

  // The element's own styles come last and so win over the inherited ones.
  const style = { ...inherited, ...htmlStyle(element) };
  // Loose text directly inside a list or a table row is left out, such as the line breaks between
  // items. It would otherwise get a bullet or a cell of its own, and upset the numbers of an
  // ordered list.
  const parts = children.filter((child) => typeof child !== 'string');
  // Serves list items and table cells alike. The part is not rendered as a block itself, so its
  // own style has to be added here.
  const renderCell = (part: HtmlElement, place: number) => (
    <View key={place} style={styles.cell}>
      <HtmlNodes nodes={part.children} look={look} inherited={{ ...style, ...htmlStyle(part) }} />
    </View>
  );
  if (tag === 'ul' || tag === 'ol') {
    return parts.map((item, place) => (
      <View key={place} style={styles.row}>
        <PVLLabel {...look}>{tag === 'ol' ? `${place + 1}.` : '•'}</PVLLabel>
        {renderCell(item, place)}
      </View>
    ));
  }
  if (tag === 'tr') return <View style={styles.row}>{parts.map(renderCell)}</View>;
  return (
    <View style={[styles.column, tag === 'blockquote' && styles.quote]}>
      <HtmlNodes
        nodes={children}
        look={{ ...look, tag: headingTags.get(tag) ?? look.tag }}
        inherited={style}
      />
    </View>
  );
}

function HtmlPicture({ src = '', alt, width, height }: Record<string, string | undefined>) {
  // The attributes only give a first guess: 600 by 300 makes 2, while a missing or unreadable size
  // makes NaN and falls back to 16 / 9. Once loaded, the picture's real size replaces it.
  const [ratio, setRatio] = useState(Number(width) / Number(height) || 16 / 9);
  // Only absolute http and https addresses are loaded. Any other source, an empty one included,
  // counts as broken from the start and shows nothing, like a picture that fails to load.
  const [isBroken, setIsBroken] = useState(!/^https?:\/\//i.test(src));
  if (isBroken) return null;
  return (
    <Image
      source={src}
      accessibilityLabel={alt ?? ''}
      onError={() => setIsBroken(true)}
      onLoad={({ source }) => setRatio(source.width / source.height)}
      style={{ aspectRatio: ratio, maxWidth: Number(width) || undefined }}
    />
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1, gap: 8 },
  quote: { paddingLeft: 16 },
});
