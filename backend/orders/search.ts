import { normalizeText } from '@/ui/search/normalizeText';

/** Whether a typed text is part of one of these texts or numbers. */
export function matches(search: string, ...texts: (string | number | null | undefined)[]): boolean {
  const wanted = normalizeText(search);
  return texts.some((text) => normalizeText(String(text ?? '')).includes(wanted));
}
