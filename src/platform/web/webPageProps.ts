export interface WebPageProps {
  /** Names the page to those who do not see it. */
  title: string;
  /** An address, or HTML as a page of `baseUrl`. Once it is shown, keep it: a change loads again. */
  source: { uri: string } | { html: string; baseUrl?: string };
  /** Secrets pass through the page: no cache and no history of it stay behind. */
  isPrivate?: boolean;
  /**
   * Hears the address of each page that begins to load, the first one too. Phones tell some
   * addresses twice, and some redirects only when the server has answered.
   */
  onStart?: (address: string) => void;
  /** A page is there. */
  onLoaded?: () => void;
  /** Hears what the page posts; what is embedded in it, or where it leads, has no voice. */
  onMessage?: (text: string) => void;
  /** The page did not come, or broke down. */
  onFailed: () => void;
}

export const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();
