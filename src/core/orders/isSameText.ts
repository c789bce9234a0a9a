/** A text without what a server may write in its own way, such as "&amp;" and blanks at the end. */
const plain = (text: string) => text.replace(/(&#?\w+;|[&<>"'`=/\s])+/g, ' ').trim();

/** Whether the server has this text, be it in its own words. */
export const isSameText = (one: string, other: string) => plain(one) === plain(other);
