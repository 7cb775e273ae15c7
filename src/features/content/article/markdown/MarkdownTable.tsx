/*
 * Draws a Markdown table as rows of equally wide cells inside a sideways scroller, with the inline
 * content of each cell left to MarkdownText.
 */
import type { Tokens } from 'marked';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { addAlpha } from '@/ui/theme/colors';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';
import { MarkdownText } from './MarkdownText';

/**
 * Multiplied by the number of columns to give the table's least width.
 */
const narrowestColumn = 96;

export function MarkdownTable({ table }: { table: Tokens.Table }) {
  const borderColor = addAlpha(useContextTheme().palette.surface.on, 0.2);
  // Four columns need 384, so the table scrolls on a page 360 wide and fills a wider one. Header
  // and body go through the same loop. Row 0 is the header and has no line above it, and each
  // cell's own header flag decides its role and weight.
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
                  style={[styles.text, header && styles.head, { textAlign: align ?? 'left' }]}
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
 * Every cell has the same flex, so columns line up across rows without being measured. The
 * scroller's full width lets a small table reach the edge of the page.
 */
const styles = StyleSheet.create({
  scroll: { width: '100%' },
  table: { flex: 1, borderWidth: 1 },
  row: { flexDirection: 'row' },
  ruled: { borderTopWidth: 1 },
  cell: { flex: 1, paddingHorizontal: 12, paddingVertical: 10 },
  text: { fontSize: 14, lineHeight: 20 },
  head: { fontWeight: '700' },
});
