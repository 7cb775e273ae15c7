import { Image } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View } from 'react-native';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { type LabelStyle, type LabelTag, PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { openURL } from '@/ui/shared/links/openURL';
import { TextLink } from '@/ui/shared/links/TextLink';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { type HtmlTextPiece, htmlLines, htmlText } from './htmlText';
import { type HtmlElement, type HtmlNode, parseHtml } from './parseHtml';

/** How the texts of one stretch look. */
type Look = { tag?: LabelTag; themeShade: PVLShade; style?: StyleProp<LabelStyle> };

type PVLRenderHtmlProps = {
  html?: string | null;
  contentWidth: number;
  themeShade?: PVLShade;
  baseStyle?: StyleProp<LabelStyle>;
};

/** Draws a text in HTML with the app's own texts and pictures: nothing in it can run. */
export function PVLRenderHtml({
  html,
  contentWidth,
  themeShade = 's1',
  baseStyle,
}: PVLRenderHtmlProps) {
  if (!html) return null;
  return (
    <View style={[styles.column, { maxWidth: contentWidth }]}>
      <HtmlNodes nodes={parseHtml(html)} look={{ themeShade, style: baseStyle }} />
    </View>
  );
}

const HtmlNodes = ({ nodes, look }: { nodes: HtmlNode[]; look: Look }) =>
  htmlLines(nodes).map((line, place) =>
    Array.isArray(line) ? (
      <HtmlLine key={place} pieces={htmlText(line)} look={look} />
    ) : (
      <HtmlBlock key={place} element={line} look={look} />
    ),
  );

function HtmlLine({ pieces, look }: { pieces: HtmlTextPiece[]; look: Look }) {
  if (pieces.length === 0) return null;
  return (
    <PVLLabel {...look}>
      {pieces.map(({ text, address, style }, place) => {
        const { fontWeight, fontStyle, ...line } = style;
        const hasFace = fontWeight || fontStyle;
        const face = hasFace && { fontFamily: foundFontFamily({ fontWeight, fontStyle }) };
        return address ? (
          <TextLink key={place} address={address} onPress={openURL} style={[line, face]}>
            {text}
          </TextLink>
        ) : (
          <Text key={place} style={[line, face]}>
            {text}
          </Text>
        );
      })}
    </PVLLabel>
  );
}

const headingTags: Record<string, LabelTag> = { h1: 'h4', h2: 'h5', h3: 'h6', h4: 'b4' };

function HtmlBlock({ element, look }: { element: HtmlElement; look: Look }) {
  const { tag, attributes, children } = element;
  if (tag === 'img') return <HtmlPicture {...attributes} />;
  if (tag === 'hr') return <PVLSeparator />;

  const parts = children.filter((child) => typeof child !== 'string');
  if (tag === 'ul' || tag === 'ol') {
    return parts.map((item, place) => (
      <View key={place} style={styles.row}>
        <PVLLabel {...look}>{tag === 'ol' ? `${place + 1}.` : '•'}</PVLLabel>
        <View style={styles.cell}>
          <HtmlNodes nodes={item.children} look={look} />
        </View>
      </View>
    ));
  }
  if (tag === 'tr') {
    return (
      <View style={styles.row}>
        {parts.map((cell, place) => (
          <View key={place} style={styles.cell}>
            <HtmlNodes nodes={cell.children} look={look} />
          </View>
        ))}
      </View>
    );
  }
  return (
    <View style={[styles.column, tag === 'blockquote' && styles.quote]}>
      <HtmlNodes nodes={children} look={{ ...look, tag: headingTags[tag] ?? look.tag }} />
    </View>
  );
}

function HtmlPicture({ src = '', alt, width, height }: Record<string, string | undefined>) {
  const [ratio, setRatio] = useState(Number(width) / Number(height) || 16 / 9);
  const [isBroken, setIsBroken] = useState(!/^https?:\/\//i.test(src));
  if (isBroken) return null;
  return (
    <Image
      source={src}
      alt={alt}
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
