import type { Transaction } from '@/core/records/billing';
import type { Account } from '../records/account';

export const dollars = (cents: number) => `$${(Math.abs(cents) / 100).toFixed(2)}`;

/** A PDF of one page with lines of text. */
export function pdf(lines: string[]): Buffer {
  const texts = lines.map((line) => `(${line.replace(/[\\()]/g, '\\$&')}) Tj T*`).join('\n');
  const content = `BT /F1 14 Tf 22 TL 60 770 Td\n${texts}\nET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R' +
      ' /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${Buffer.byteLength(content, 'latin1')} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const count = objects.length + 1;
  const table = `xref\n0 ${count}\n0000000000 65535 f \n${offsets.join('')}`;
  const end = `trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + table + end, 'latin1');
}

export function receipt({ info, user }: Account, transaction: Transaction): Buffer {
  return pdf([
    'Quorvel',
    `Receipt no. ${transaction.id}`,
    '',
    `Date: ${transaction.date.slice(0, 10)}`,
    `Customer: ${info.first_name} ${info.last_name}, ${user.email}`,
    `For: ${transaction.description}`,
    `Amount: ${dollars(transaction.amount)}`,
  ]);
}
