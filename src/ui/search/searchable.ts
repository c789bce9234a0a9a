import { removeDiacritics } from './normalizeText';

/** A text as the searches of lists compare it: "resume" finds "Résumé", "c++" only itself. */
export const searchable = (text?: string | null) => removeDiacritics(text ?? '').toLowerCase();
