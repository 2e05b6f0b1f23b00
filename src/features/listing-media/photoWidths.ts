/** In pixels, as the image host is asked for them. Cards have theirs in `getTileImageUrl`. */
export const FULLSCREEN_WIDTH = 938;
export const PAGE_WIDTH = 749;
