import { crc32, deflateSync } from 'node:zlib';

const SIZE = 192;
const SAMPLES = 3;

type Colour = [red: number, green: number, blue: number];

const BACKGROUNDS: Colour[] = [
  [205, 222, 240],
  [240, 218, 205],
  [214, 234, 214],
  [232, 214, 238],
  [245, 232, 200],
];
const SKINS: Colour[] = [
  [244, 206, 178],
  [224, 172, 136],
  [178, 122, 86],
  [122, 80, 56],
  [250, 218, 194],
];
const HAIRS: Colour[] = [
  [48, 38, 34],
  [106, 68, 42],
  [196, 152, 92],
  [30, 30, 36],
  [142, 76, 48],
  [120, 120, 126],
];
const SHIRTS: Colour[] = [
  [52, 84, 128],
  [150, 62, 70],
  [44, 110, 96],
  [86, 72, 128],
  [70, 76, 88],
  [196, 118, 56],
];

const isInside = (x: number, y: number, cx: number, cy: number, rx: number, ry: number) =>
  ((x - cx) / rx) ** 2 + ((y - cy) / ry) ** 2 < 1;

/** The color at a point of the picture, whose width and height count as 1. */
function colourAt(x: number, y: number, look: (colours: Colour[]) => Colour, longHair: boolean) {
  if (y < 0.4 && isInside(x, y, 0.5, 0.4, 0.185, 0.2) && y < 0.33 + 0.35 * (x - 0.5) ** 2 - 0.02) {
    return look(HAIRS);
  }
  if (isInside(x, y, 0.5, 0.42, 0.155, 0.19)) return look(SKINS);
  const isNeck = Math.abs(x - 0.5) < 0.065 && y > 0.5 && y < 0.69;
  if (isNeck || isInside(x, y, 0.5, 0.69, 0.065, 0.045)) return look(SKINS);
  if (isInside(x, y, 0.5, 1.02, 0.36, 0.34)) return look(SHIRTS);
  const hair = longHair
    ? isInside(x, y, 0.5, 0.47, 0.225, 0.28)
    : isInside(x, y, 0.5, 0.37, 0.175, 0.18);
  return look(hair ? HAIRS : BACKGROUNDS);
}

function chunk(name: string, data: Buffer): Buffer {
  const content = Buffer.concat([Buffer.from(name, 'latin1'), data]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const check = Buffer.alloc(4);
  check.writeUInt32BE(crc32(content));
  return Buffer.concat([length, content, check]);
}

/** A drawn face as a PNG, always the same one for the same person. */
export function portrait(id: number): Buffer {
  const look = (colours: Colour[]): Colour => colours[(id * 7) % colours.length] ?? [0, 0, 0];
  const rows = Buffer.alloc(SIZE * (1 + SIZE * 3));
  for (let y = 0, at = 0; y < SIZE; y++) {
    at++;
    for (let x = 0; x < SIZE; x++, at += 3) {
      const sum = [0, 0, 0];
      for (let sample = 0; sample < SAMPLES ** 2; sample++) {
        const dx = ((sample % SAMPLES) + 0.5) / SAMPLES;
        const dy = (Math.floor(sample / SAMPLES) + 0.5) / SAMPLES;
        const colour = colourAt((x + dx) / SIZE, (y + dy) / SIZE, look, id % 2 === 0);
        colour.forEach((part, index) => (sum[index] = (sum[index] ?? 0) + part));
      }
      sum.forEach((total, index) => (rows[at + index] = total / SAMPLES ** 2));
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(SIZE, 0);
  header.writeUInt32BE(SIZE, 4);
  header.set([8, 2, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
