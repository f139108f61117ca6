/*
 * Writes a one-page PDF as plain text. `drawInvoice` turns a payment into lines of text and wraps
 * them in PDF objects, which `build` numbers, joins and indexes.
 */
import type { Customer, PaymentRow } from '../world/Customer';

/**
 * Parentheses enclose strings in PDF, so those within the text need a backslash: `a(b)` becomes
 * `a\(b\)`.
 */
const escapeText = (text: string) => text.replace(/’/g, "'").replace(/[\\()]/g, '\\$&');

/** A file of the kind, with the places of its objects, as its readers want it. */
function build(objects: string[]) {
  let file = '%PDF-1.4\n';
  const places = objects.map((object, i) => {
    // Taken before the object is appended, as the table must point to its start. The header is 9
    // characters long, so the first entry is `0000000009`.
    const place = file.length;
    file += `${i + 1} 0 obj${object}endobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  // Counts the free entry 0 as well: five objects give 6.
  const size = `${objects.length + 1}`;
  return `${file}xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer<</Size ${size}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`;
}

/** The tax invoice of a payment, one page. */
export function drawInvoice(
  { account }: Customer,
  { paymentId, tstamp, totalPrice, cashWalletContribution: credit, items }: PaymentRow,
) {
  const lines = [
    `tarvel tax invoice ${paymentId}`,
    'ABN 00 000 000 000',
    `${account.relatedParty.firstName} ${account.relatedParty.lastName}, ${tstamp.slice(0, 10)}`,
    '',
    ...items.map(({ productName, discountPrice }) =>
      `${productName}: $${discountPrice.toFixed(2)}`.replace('$-', '-$'),
    ),
    ...(credit ? [`Credit: -$${credit.toFixed(2)}`] : []),
    `Paid: $${totalPrice.toFixed(2)}, including $${(totalPrice / 11).toFixed(2)} GST`,
  ];
  const text = `BT /F1 14 Tf 20 TL 40 360 Td ${lines.map((line) => `(${escapeText(line)}) Tj T*`).join(' ')} ET`;
  // The order is fixed: `4 0 R` means the fourth item of this list.
  return build([
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 400 400]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${text.length}>>stream\n${text}\nendstream `,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ]);
}
