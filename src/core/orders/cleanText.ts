import { type Tag, tagsIn } from '../markup/tags';

const isLink = ({ name, isEnd, attributes }: Tag) =>
  name === 'a' && !isEnd && /\shref\s*=/i.test(attributes);

/** Removes pictures, links (their words stay) and class names from a text for a writer. */
export function cleanText(text: string) {
  const tags = [...tagsIn(text)];
  const dropped = new Set(tags.filter(({ name }) => name === 'img'));
  let link: Tag | undefined;
  for (const tag of tags) {
    if (isLink(tag)) link = tag;
    if (tag.name !== 'a' || !tag.isEnd || !link) continue;
    // A link around several lines is left as it is.
    if (!text.slice(link.start, tag.end).includes('\n')) dropped.add(link).add(tag);
    link = undefined;
  }
  let clean = '';
  let done = 0;
  for (const tag of tags) {
    const { start, end } = tag;
    clean += text.slice(done, start);
    if (!dropped.has(tag)) clean += text.slice(start, end).replace(/class="[A-Za-z0-9]*"/g, '');
    done = end;
  }
  return clean + text.slice(done);
}
