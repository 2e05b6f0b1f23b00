// The public video services whose films sellers may link to.
const YOUTUBE_HOSTS = ['youtube.com', 'www.youtube.com', 'youtu.be'];
const YOUTUBE_EMBED_HOST = 'https://www.youtube.com';
const VIMEO_PLAYER_HOST = 'https://player.vimeo.com';

const youtubeVideoId = /(?:youtu\.be\/|youtube\.com\/(?:watch\?v=|v\/|shorts\/))([\w-]{11})/;

const parse = (url: string) => {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
};

/** The address of the player for a film's page, or nothing for a page that isn't one. */
export const getYoutubeEmbedUrl = (url: string, report?: (message: string) => void): string | undefined => {
  const page = parse(url);
  if (!page) {
    report?.(`[GetYoutubeEmbedUrl] Invalid URL: ${url}`);
    return undefined;
  }
  if (page.protocol !== 'https:' || !YOUTUBE_HOSTS.includes(page.hostname)) return undefined;
  const id = youtubeVideoId.exec(url)?.[1];
  if (!id) {
    report?.(`[GetYoutubeEmbedUrl] No video ID found in URL: ${url}`);
    return undefined;
  }
  return `${YOUTUBE_EMBED_HOST}/embed/${id}?autoplay=1&mute=1&playsinline=1&controls=0&rel=0`;
};

export const getVimeoEmbedUrl = (id?: string): string | undefined =>
  id && /^\d+$/.test(id)
    ? `${VIMEO_PLAYER_HOST}/video/${id}?autoplay=0&title=0&byline=0&portrait=0`
    : undefined;
