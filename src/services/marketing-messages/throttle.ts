/** At most one run in `period` milliseconds: the first call at once, the later ones folded into one at its end. */
export const throttle = (run: () => void, period: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isWanted = false;

  const begin = () => {
    run();
    timer = setTimeout(() => {
      timer = undefined;
      if (!isWanted) return;
      isWanted = false;
      begin();
    }, period);
  };

  return {
    call: () => {
      if (timer) isWanted = true;
      else begin();
    },
    cancel: () => {
      clearTimeout(timer);
      timer = undefined;
      isWanted = false;
    },
  };
};
