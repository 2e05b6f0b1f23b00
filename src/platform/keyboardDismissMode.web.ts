/** In a browser every scrolling would end the typing, also that which brings the field into sight. */
export const keyboardDismissMode = 'none';
