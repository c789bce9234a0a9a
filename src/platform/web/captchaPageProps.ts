export interface CaptchaPageProps {
  siteKey: string;
  /** The web site that the site key belongs to. */
  baseUrl: string;
  dark: boolean;
  /** Called with the token, or with "cancel", "error" or "expired". */
  onAnswer: (answer: string) => void;
}
