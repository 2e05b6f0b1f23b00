/**
 * Puts typed digits into a pattern: "[00]-[00]" takes "1234" as "12-34". Signs between the digits are
 * added only before the next digit, so that they never stand in the way of deleting.
 */
export const maskText = (mask: string, text: string): { formatted: string; extracted: string } => {
  const digits = [...text.replace(/\D/g, '')];
  let formatted = '';
  let extracted = '';
  let between = '';
  let isSlot = false;
  for (const sign of mask) {
    if (sign === '[' || sign === ']') {
      isSlot = sign === '[';
    } else if (!isSlot) {
      between += sign;
    } else {
      const digit = digits.shift();
      if (digit === undefined) break;
      formatted += between + digit;
      extracted += digit;
      between = '';
    }
  }
  return { formatted, extracted };
};

/**
 * The same for a text that has just changed. In its middle the signs wait until the input is left: moving them
 * would take the cursor to the end, and the next digit with it.
 */
export const maskChange = (mask: string, before: string, typed: string) => {
  const masked = maskText(mask, typed);
  const isAtEnd = typed.startsWith(before) || before.startsWith(typed);
  const isAllTaken = typed.replace(/[^\d\p{L}]/gu, '') === masked.extracted;
  return isAtEnd || !isAllTaken ? masked : { ...masked, formatted: typed };
};
