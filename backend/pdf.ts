/**
 * Writes PDF files by hand as text, with no PDF library. pdfOfLines wraps the lines and repeats
 * the heading for as many pages as they fill, then pdfOf lays out the objects and the table of
 * their positions. Both share this constant, so that the pages counted match the lines drawn on
 * each.
 */
const LINES_A_PAGE = 36;

/**
 * Parentheses delimit a PDF string and a backslash escapes, so all three need a backslash in
 * front.
 */
const quoted = (text: string) => `(${text.replace(/[\\()]/g, '\\$&')})`;

/** A document of text: long lines wrap, and every page bears the heading. */
export function pdfOfLines(heading: string, lines: string[]) {
  // Breaks at white space after at most 86 characters and cuts a longer word at 86. A blank line
  // matches nothing and is kept as an empty one.
  const wrapped = lines.flatMap((line) => line.match(/\S.{0,85}(?=\s|$)|\S{86}/g) ?? '');
  return pdfOf(Array<string>(Math.ceil(wrapped.length / LINES_A_PAGE)).fill(heading), wrapped);
}

/** A small PDF with one page for each heading, over which `lines` run. */
export function pdfOf(headings: string[], lines: string[] = []) {
  // Objects 1 to 3 are the catalog, the page tree and the font. Each page then takes two, itself
  // and its contents, so the first page is 4 with contents 5 and the second is 6.
  const pageId = (index: number) => 4 + index * 2;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${headings.length} /Kids [${headings.map((_, index) => `${pageId(index)} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    ...headings.flatMap((heading, index) => {
      // The ' operator moves down a line before it shows the text.
      const text = lines.slice(index * LINES_A_PAGE, (index + 1) * LINES_A_PAGE).map((line) => `${quoted(line)} '`);
      const drawing = `0.2 0.24 0.87 rg 0 742 595 100 re f 1 g BT /F1 28 Tf 50 780 Td ${quoted(heading)} Tj
        0 g /F1 11 Tf 18 TL 0 -60 Td ${text.join(' ')} ET`;
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F1 3 0 R >> >> /Contents ${pageId(index) + 1} 0 R >>`,
        `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
      ];
    }),
  ];

  let file = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  objects.forEach((object, index) => {
    // The offset is read before the object is appended, so it points at its start. It counts
    // characters, which equal bytes because the file is encoded as latin1.
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  });
  return Buffer.from(
    `${file}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF`,
    'latin1',
  );
}
