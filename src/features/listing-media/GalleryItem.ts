import type { VideoType } from '@/shared-common/enums/VideoType';

/** One picture or film of a gallery. */
export type GalleryItem = {
  type: 'image' | VideoType;
  id?: string;
  /** For fullscreen. May be empty. */
  uri: string;
  /** For the page. */
  thumbUri?: string | null;
  /** A copy that is there already, until the page's own is. */
  previewUri?: string;
  /** The file to play when the stream in `uri` fails. */
  fallbackUrl?: string;
  /** Whether it shows the litter's mother. */
  showBadge?: boolean;
  fallback?: string;
};
