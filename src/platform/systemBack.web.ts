/** A browser goes back through its pages, which the app leaves alone. */
export const onSystemBack = (_act: () => void) => () => {};
