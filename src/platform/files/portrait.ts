import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { LocalFile } from './localFile';

const SIDE = 400;

/** The middle square of a picture in the size of an avatar. */
export async function toPortrait({ path, blob }: LocalFile): Promise<LocalFile> {
  const whole = await ImageManipulator.manipulate(path).renderAsync();
  const side = Math.min(whole.width, whole.height);
  const square = {
    originX: Math.floor((whole.width - side) / 2),
    originY: Math.floor((whole.height - side) / 2),
    width: side,
    height: side,
  };
  const context = ImageManipulator.manipulate(whole).crop(square);
  const portrait = await context.resize({ width: SIDE, height: SIDE }).renderAsync();
  const { uri } = await portrait.saveAsync({ format: SaveFormat.PNG });
  return {
    path: uri,
    mime: 'image/png',
    ...(blob && { blob: await (await fetch(uri)).blob() }),
  };
}
