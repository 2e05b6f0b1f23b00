import type { Picture } from '../pictures/pictures.mjs';

/** The address says what to draw, so the images host needs no list of pictures. */
export const pictureAddress = ({ subject, look, pose, scene, seed }: Picture) =>
  `/images/originalImages/${[subject, look, pose, scene, seed].join('.')}/original.jpg`;

export const portraitAddress = (seed: string) =>
  `/images/originalImages/person...studio.${encodeURIComponent(seed).replaceAll('.', '-')}/original.jpg`;
