/** Below a seller's adverts. */
export const REVIEWS_ON_PROFILE = 3;
/** In the window with all of them, which asks for more while one reads. */
export const REVIEWS_PER_PAGE = 5;
