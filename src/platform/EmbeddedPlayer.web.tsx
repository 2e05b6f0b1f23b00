import type { EmbeddedPlayerProps } from './embeddedPlayerProps';

/** The player of a public video service. */
export const EmbeddedPlayer = ({ uri }: EmbeddedPlayerProps) => (
  <iframe
    title="video"
    src={uri}
    allow="autoplay; fullscreen"
    style={{ width: '100%', height: '100%', border: 0, backgroundColor: 'black' }}
  />
);
