/** What texts for a writer are sent without: pictures, links in place of their words, and style names. */
export const cleanText = (text: string) =>
  text
    .replace(/<img[^>]*>/g, '')
    .replace(/<a\s.*?href=["'].*?>(.*?)<\/a>/g, '$1')
    .replace(/class="[A-Za-z0-9]*"/g, '');
