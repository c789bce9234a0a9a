export interface WebPageProps {
  /** The name of the page for screen readers. */
  title: string;
  /** An address, or HTML as a page of `baseUrl`. Once it is shown, keep it: a change loads again. */
  source: { uri: string } | { html: string; baseUrl?: string };
  /** Secrets pass through the page: no cache and no history of it stay behind. */
  isPrivate?: boolean;
  /**
   * Called with the address of each page that begins to load, also of the first. Phones report some
   * addresses twice, and some redirects only when the server has replied.
   */
  onStart?: (address: string) => void;
  /** A page has loaded. */
  onLoaded?: () => void;
  /** Called with what the page posts, not with messages of embedded pages or of other sites. */
  onMessage?: (text: string) => void;
  /** The page did not come, or broke down. */
  onFailed: () => void;
}

export const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();
