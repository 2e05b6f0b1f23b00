/** For scroll views with fields: the finger that moves the page puts the keyboard away. */
export const keyboardDismissMode = 'on-drag';
