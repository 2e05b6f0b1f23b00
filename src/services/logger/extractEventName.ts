/** "[StartConversation] listing 12…" is "StartConversation": a name without the values of one run. */
export const extractEventName = (message: string): string => {
  const [, tag, firstWord] = message.match(/^\[([^\]]+)\]|^([^\s:]+)/) ?? [];
  return tag ?? firstWord ?? message;
};
