/*
 * Renders the inline tokens of a Markdown text as nested text elements. Each token that holds
 * others renders this component again, and the font face is handed down so that nested styles add
 * up. Tokens without children end as plain strings with their entities decoded.
 */
import type { Token, Tokens } from 'marked';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { parseHtml } from '@/ui/pvl/html/parseHtml';
import { openURL } from '@/ui/shared/links/openURL';
import { TextLink } from '@/ui/shared/links/TextLink';
import { luminance } from '@/ui/theme/colors';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';

/**
 * The styles collected from the tokens around a text. A missing field means the normal weight or
 * style.
 */
type Face = { fontWeight?: '700'; fontStyle?: 'italic' };

/** On a dark page the blue of a link could not be read. */
const linkColors = { light: '#0500ec', dark: '#8ab4ff' };

/**
 * Each entity is parsed by itself, so "Tea &amp; cake" becomes "Tea & cake" while tags around it
 * are never given to the parser and stay visible.
 */
const decodeEntities = (text: string) =>
  text.replace(/&#?\w+;/g, (entity) => parseHtml(entity).join(''));

/** Running text, for use inside a label. HTML in it shows as it is written. */
export function MarkdownText({ tokens = [], face }: { tokens?: Token[]; face?: Face }) {
  const { palette } = useNVLTheme();
  const isDarkPage = luminance(palette.background.raw) !== '#000000';

  // The new style is merged with the inherited one, because the font family is looked up for the
  // combination: italic inside bold needs the family for both.
  const inFace = (token: Tokens.Generic, change: Face) => {
    const inner = { ...face, ...change };
    return (
      <Text style={{ fontFamily: foundFontFamily(inner) }}>
        <MarkdownText tokens={token.tokens} face={inner} />
      </Text>
    );
  };

  const render = (token: Tokens.Generic): ReactNode => {
    // Stays undefined for a token without children, which the default branch relies on.
    const inner = token.tokens && <MarkdownText tokens={token.tokens} face={face} />;
    switch (token.type) {
      case 'strong':
        return inFace(token, { fontWeight: '700' });
      case 'em':
        return inFace(token, { fontStyle: 'italic' });
      case 'del':
        return <Text style={styles.deleted}>{inner}</Text>;
      case 'codespan':
        return (
          <Text style={[styles.code, { backgroundColor: palette.surface.raw }]}>{token.text}</Text>
        );
      case 'link':
        // The address is decoded first, so "?a=1&amp;b=2" is opened as "?a=1&b=2".
        return (
          <TextLink
            address={decodeEntities(token.href)}
            onPress={openURL}
            style={[styles.link, { color: isDarkPage ? linkColors.dark : linkColors.light }]}
          >
            {inner}
          </TextLink>
        );
      case 'br':
        return '\n';
      default:
        // Children win over the token's own text, which would still contain their Markdown signs.
        // Inline HTML has no children and so appears as its source.
        return inner ?? decodeEntities(token.text ?? token.raw);
    }
  };

  return tokens.map((token, place) => <Fragment key={place}>{render(token)}</Fragment>);
}

const styles = StyleSheet.create({
  deleted: { textDecorationLine: 'line-through' },
  link: { textDecorationLine: 'underline' },
  code: { fontFamily: foundFontFamily({ fontFamilyGroup: 'FragmentMono' }), fontSize: 14 },
});
