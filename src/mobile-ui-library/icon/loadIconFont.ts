/** On the phone the font is part of the app. */
export const loadIconFont = () => {};
