import { removeDiacritics } from '@/ui/search/normalizeText';

/** A text as the searches of the sheets compare it: "resume" finds "Résumé", "c++" only itself. */
export const searchable = (text?: string | null) => removeDiacritics(text ?? '').toLowerCase();
