/** Cards have one line for a text that was written in many. */
export const removeWhitespaces = (text: string) => text.replace(/\s+/g, ' ');
