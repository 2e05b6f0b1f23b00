/** Phones do so by themselves, wherever a list or page asks for it. */
export const keepKeyboardOnPress = () => {};
