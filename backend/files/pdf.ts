/** A page of plain lines. Letters beyond Latin-1 become "?", because the built-in faces of PDF readers lack them. */
export function pdf(title: string, lines: string[]) {
  // Brackets delimit a PDF string, so they and the backslash are escaped: "a(b)" becomes "a\(b\)".
  // Line breaks become "?" too.
  const shown = (text: string) => text.replace(/[^\x20-\xff]/g, '?').replace(/[\\()]/g, '\\$&');
  // Each Td moves relative to the last line start: the title is at 780, the first line at 780 - 14
  // - 18 = 748.
  const content = `BT /F1 18 Tf 56 780 Td (${shown(title)}) Tj /F1 11 Tf 0 -14 Td ${lines
    .map((line) => `0 -18 Td (${shown(line)}) Tj`)
    .join(' ')} ET`;
  // An object's number is its position plus one; references such as "5 0 R" depend on this order.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F1 4 0 R >> >> /Contents 5 0 R >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return offset;
  });
  // The format wants entries of exactly 20 bytes, hence the space before the line break.
  const table = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  // file.length is read before the append, so it is where "xref" begins.
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF`;
  // One byte per character keeps the offsets and the stream length right.
  return Buffer.from(file, 'latin1');
}
