/** A document of one page that shows its title. */
export function pdf(title: string) {
  // Brackets delimit a string in a PDF, so "Food (dry)" must become "Food \(dry\)".
  const words = title.replace(/[()\\]/g, String.raw`\$&`)
  const drawing = `BT /F1 28 Tf 60 760 Td (${words}) Tj /F1 13 Tf 0 -36 Td (A sample document of Tovenwick.) Tj ET`
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ]
  let text = '%PDF-1.4\n'
  // Notes where each object starts before adding it: the first at 9, the length of the header.
  // Characters equal bytes because latin1 writes one for each.
  const offsets = objects.map((object, index) => {
    const offset = text.length
    text += `${index + 1} 0 obj\n${object}\nendobj\n`
    return `${String(offset).padStart(10, '0')} 00000 n \n`
  })
  const index = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`
  // text still excludes the index, so its length is where the index starts.
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${text.length}\n%%EOF\n`
  return Buffer.from(text + index + end, 'latin1')
}
