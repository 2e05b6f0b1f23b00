import { find } from 'linkifyjs';

type Piece = { text: string; address?: string };

/** What every address has. Making the search for them ready takes long, and few texts need it. */
const MAY_HOLD_ADDRESS = /\S[.:@]\S|localhost/i;

/** The text as it was written, cut where a web or mail address begins or ends. */
export const splitLinks = (text: string): Piece[] => {
  if (!MAY_HOLD_ADDRESS.test(text)) return text ? [{ text }] : [];
  const pieces: Piece[] = [];
  let end = 0;
  for (const link of find(text, { defaultProtocol: 'http' })) {
    if (link.start > end) pieces.push({ text: text.slice(end, link.start) });
    pieces.push({ text: link.value, address: link.href });
    end = link.end;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
};
