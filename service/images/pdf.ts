/**
 * Writes a one-page PDF by hand: five numbered objects, then the table of where each begins, then
 * the trailer that points to the table.
 */
const note = ['Made by the local service. Nobody signs anything here.'];

/** One page that says what it is. */
export const createPdf = (title: string, lines: readonly string[] = note): Buffer => {
  // Brackets delimit a PDF string and a backslash escapes, so all three need a backslash in front.
  const text = (size: number, y: number, line: string) =>
    `BT /F1 ${size} Tf 72 ${y} Td (${line.replace(/[\\()]/g, '\\$&')}) Tj ET`;
  const page = [text(22, 700, title), ...lines.map((line, index) => text(12, 664 - index * 20, line))].join(
    '\n',
  );
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${page.length} >>\nstream\n${page}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // The length in characters serves as an offset in bytes because the file is encoded as latin1,
    // one byte a character.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return String(place).padStart(10, '0');
  });
  const table = places.map(place => `${place} 00000 n \n`).join('');
  // The table also has the free entry 0, hence one more than the objects.
  const count = objects.length + 1;
  const trailer = `trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(`${file}xref\n0 ${count}\n0000000000 65535 f \n${table}${trailer}`, 'latin1');
};
