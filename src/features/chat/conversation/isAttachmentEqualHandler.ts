type Attachment = {
  type?: string;
  image_url?: string;
  asset_url?: string;
  thumb_url?: string;
  title?: string;
  file_size?: number | string;
};

const shared = ['type', 'image_url', 'asset_url'] as const;
const ofVideos = ['thumb_url', 'title', 'file_size'] as const;

/** Whether a drawn attachment can stay as it is. A film's preview often comes later. */
export const isAttachmentEqualHandler = (previous?: Attachment, next?: Attachment): boolean => {
  if (!previous || !next) return false;
  const areEqual = (fields: readonly (keyof Attachment)[]) =>
    fields.every((field) => previous[field] === next[field]);
  return areEqual(shared) && (next.type !== 'video' || areEqual(ofVideos));
};
