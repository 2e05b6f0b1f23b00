/** Finds a calendar date anywhere in a text. */
export const yearMonthDayRegex = /([12]\d{3}-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01]))/;

export const uuidRegex = /^[0-9A-F]{8}-[0-9A-F]{4}-[45][0-9A-F]{3}-[89AB][0-9A-F]{3}-[0-9A-F]{12}$/i;

export const emailRegex =
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,})$/;

export const lettersRegex = /^[\p{L} ]+$/u;
export const nameRegex = /^\p{L}[\p{L},.' -]*$/u;

/** Not `\p{Emoji}`, which also finds digits, "#" and "*". */
export const emojiRegex =
  /\p{Extended_Pictographic}|\p{Emoji_Presentation}|\p{Emoji_Modifier}|\p{Regional_Indicator}|[\d#*]\uFE0F?\u20E3/u;
