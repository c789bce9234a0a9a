/** A file that the user picked. */
export interface LocalFile {
  /** Its address on the phone. */
  path: string;
  /** Some pictures have none. */
  name?: string;
  mime: string;
  /** In bytes; the phone may not tell it. */
  size?: number;
  /** In a browser, the file itself. */
  blob?: Blob;
}
