/** Browsers have one. */
export const provideRandomSource = () => {};
