export type TextRun = { text: string; tag?: string };

const TAG = /<([\w-]+)\s*\/>|<([\w-]+)>(?:(.*?)<\/\2>)?/gs;

/** Cuts a text at its tags. Without a list of tags, everything that looks like one counts. */
export const splitTags = (text: string, tags?: string[]): TextRun[] => {
  const runs: TextRun[] = [];
  let end = 0;
  for (const match of text.matchAll(TAG)) {
    const [whole, single, opening, inner = ''] = match;
    const tag = single ?? opening;
    if (!tag || (tags && !tags.includes(tag))) continue;
    if (match.index > end) runs.push({ text: text.slice(end, match.index) });
    runs.push({ tag, text: inner });
    end = match.index + whole.length;
  }
  if (end < text.length) runs.push({ text: text.slice(end) });
  return runs;
};

/** A text with tags, as it is read out. */
export const withoutTags = (text: string) =>
  splitTags(text)
    .map((run) => run.text)
    .join('');
