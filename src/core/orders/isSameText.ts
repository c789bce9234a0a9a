/** A text without what a server may write in its own way, such as "&amp;" and blanks at the end. */
const plain = (text: string) => text.replace(/(&#?\w+;|[&<>"'`=/\s])+/g, ' ').trim();

/** Whether two texts are the same but for such changes. */
export const isSameText = (one: string, other: string) => plain(one) === plain(other);
