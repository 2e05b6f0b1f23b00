/** "1:15". */
export const formatTime = (seconds: number) => {
  if (Number.isNaN(seconds)) return '--:--';
  const minutes = Math.floor(seconds / 60);
  return `${minutes}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;
};
