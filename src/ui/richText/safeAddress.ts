const OPENED_FROM_TEXT = /^(https?:|mailto:)/i;

/** The address of a link in someone's text when it is of a kind that the app opens. */
export function safeAddress(href: string | undefined) {
  const address = href?.trim();
  return address && OPENED_FROM_TEXT.test(address) ? address : undefined;
}
