export const FileType = {
  Video: 'VIDEO',
  Image: 'IMAGE',
} as const;
export type FileType = (typeof FileType)[keyof typeof FileType];
