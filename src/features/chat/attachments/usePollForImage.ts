import { useEffect, useState } from 'react';

type Options = {
  url?: string;
  checkImageExists: (url: string) => Promise<boolean>;
  maxPolls?: number;
  pollInterval?: number;
};

/** Turns true once there is a picture at the address: a film's preview is often made after the film was sent. */
export const usePollForImage = ({ url, checkImageExists, maxPolls = 10, pollInterval = 1000 }: Options) => {
  const [foundUrl, setFoundUrl] = useState<string>();

  useEffect(() => {
    if (!url) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isWanted = true;
    const poll = async (pollsLeft: number) => {
      const exists = await checkImageExists(url).catch(() => false);
      if (!isWanted) return;
      if (exists) setFoundUrl(url);
      else if (pollsLeft > 0) timer = setTimeout(() => poll(pollsLeft - 1), pollInterval);
    };
    poll(maxPolls);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [url, checkImageExists, maxPolls, pollInterval]);

  return url !== undefined && foundUrl === url;
};
