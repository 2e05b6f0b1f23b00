export type EmbeddedPlayerProps = {
  uri: string;
  /** The page that the player is told to stand in. */
  referer: string;
  /** Whether the player may go on to another address. Browsers don't ask. */
  mayOpen: (url: string) => boolean;
};
