/** Phones need none of it. */
export const mendBrowser = () => {};
