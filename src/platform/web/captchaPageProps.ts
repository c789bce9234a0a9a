export interface CaptchaPageProps {
  siteKey: string;
  /** The web site that the site key belongs to. */
  baseUrl: string;
  dark: boolean;
  /** Hears the token, or "cancel", "error" or "expired". */
  onAnswer: (answer: string) => void;
}
