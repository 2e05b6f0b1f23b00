const twoDigits = (value: number) => String(value).padStart(2, '0');

/** 5 s: "00:05", 65 s: "1:05", 3725 s: "1:02:05". */
export const formatCallDuration = (duration: number) => {
  const [hours, minutes, seconds] = [
    Math.floor(duration / 3600),
    Math.floor(duration / 60) % 60,
    Math.floor(duration) % 60,
  ];
  if (hours) return `${hours}:${twoDigits(minutes)}:${twoDigits(seconds)}`;
  return `${minutes || '00'}:${twoDigits(seconds)}`;
};
