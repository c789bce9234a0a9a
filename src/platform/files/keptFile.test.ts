import { safeFileName } from './keptFile';

it.each([
  ['Essay on sleep.final.pdf', 'Essay on sleep.final.pdf'],
  ['../../databases/app.db', '.._.._databases_app.db'],
  ['..\\essay.pdf', '.._essay.pdf'],
  ['Draft [2]|final.pdf', 'Draft _2__final.pdf'],
  ['..', '_'],
  ['', '_'],
  ['line\nbreak\u0000.pdf', 'line_break_.pdf'],
  ['essay\u202Efdp.exe', 'essay_fdp.exe'],
  [`${'й'.repeat(200)}.docx`, `${'й'.repeat(97)}.docx`],
  [`a.${'b'.repeat(300)}`, `a.${'b'.repeat(198)}`],
])('keeps %j as %j', (name, kept) => {
  expect(safeFileName(name)).toBe(kept);
});
