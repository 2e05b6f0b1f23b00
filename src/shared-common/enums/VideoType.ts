/** The kinds of video, as the API names them. */
export const VideoType = {
  Mp4: 'video/mp4',
  Vimeo: 'video/vimeo',
  Youtube: 'video/youtube',
} as const;
export type VideoType = (typeof VideoType)[keyof typeof VideoType];
