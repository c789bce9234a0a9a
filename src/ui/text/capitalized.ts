/** A text that begins with a capital letter; none where there is no text. */
export const capitalized = (text: string | null | undefined) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';
