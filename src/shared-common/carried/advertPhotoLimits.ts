/** For the web site's form for adverts. What a site accepts is `imageUploadLimit` in its `carried.ts`. */
export const MAX_IMAGE_COUNT = 40;
export const MAX_IMAGE_COUNT_WITH_MOTHER_IMAGE = MAX_IMAGE_COUNT + 1;
export const MAX_VIDEOS_COUNT = 5;
