/** The beginning of a text, without half of an emoji at its end. */
export const shortened = (text: string, most: number) =>
  text.slice(0, most).replace(/[\uD800-\uDBFF]$/, '');
