export type PdfLine = {
  text: string;
  size?: number;
  isBold?: boolean;
  spaceAbove?: number;
  /** Stands at the right margin. */
  amount?: string;
};

// A4, in points.
const pageWidth = 595;
const pageHeight = 842;
const margin = 56;

/** Where the fonts' encoding differs from Latin-1. It lacks the narrow blank of French amounts. */
const codes: Record<string, number> = {
  '€': 128,
  '…': 133,
  œ: 156,
  '’': 146,
  '•': 149,
  '–': 150,
  '—': 151,
  '\u202f': 160,
};

function toHex(text: string): string {
  const bytes = [...text].map((character) => codes[character] ?? character.codePointAt(0) ?? 0);
  return bytes.map((byte) => (byte < 256 ? byte : 63).toString(16).padStart(2, '0')).join('');
}

/** Breaks a text by the average width of a letter, which is enough for prose. */
function wrap(text: string, size: number): string[] {
  const longest = Math.floor((pageWidth - 2 * margin) / (size * 0.52));
  return text.match(new RegExp(`.{1,${longest}}(?:\\s|$)|.{${longest}}`, 'g')) ?? [];
}

/** Helvetica's digits and its euro sign have one width. */
const amountWidth = (amount: string, size: number): number =>
  [...amount].reduce((sum, sign) => sum + (/[\s.,]/.test(sign) ? 0.278 : 0.556), 0) * size;

/** The drawing commands of each page. */
function layOut(lines: PdfLine[]): string[] {
  const pages = [''];
  let y = pageHeight - margin;
  for (const { text, size = 11, isBold, spaceAbove = 0, amount } of lines) {
    const write = (words: string, x: number) => {
      pages[pages.length - 1] +=
        `BT /${isBold ? 'Bold' : 'Plain'} ${size} Tf ${x} ${y} Td <${toHex(words)}> Tj ET\n`;
    };
    y -= spaceAbove;
    for (const part of wrap(text, size)) {
      y -= Math.round(size * 1.4);
      if (y < margin) {
        pages.push('');
        y = pageHeight - margin - size;
      }
      write(part, margin);
    }
    if (amount) write(amount, Math.round(pageWidth - margin - amountWidth(amount, size)));
  }
  return pages;
}

const font = (name: string) =>
  `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;

/** A document of plain lines, on as many pages as they need. */
export function pdfResponse(lines: PdfLine[]): Response {
  const pages = layOut(lines);
  const numberOf = (page: number) => 5 + 2 * page;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, page) => `${numberOf(page)} 0 R`).join(' ')}] >>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...pages.flatMap((commands, page) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${pageWidth} ${pageHeight}] /Contents ${numberOf(page) + 1} 0 R /Resources << /Font << /Plain 3 0 R /Bold 4 0 R >> >> >>`,
      `<< /Length ${commands.length} >>\nstream\n${commands}\nendstream`,
    ]),
  ];

  // The file is plain ASCII, so its length is also a position in bytes.
  let file = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [index, object] of objects.entries()) {
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return new Response(file + table + trailer, { headers: { 'Content-Type': 'application/pdf' } });
}
