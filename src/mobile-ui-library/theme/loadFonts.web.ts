import meridaneIcons from '../../../assets/fonts/Meridane-v2.ttf';
import spoofSemiBold from '../../../assets/fonts/Spoof-SemiBold.ttf';
import workSansRegular from '../../../assets/fonts/WorkSans-Regular.ttf';
import workSansSemiBold from '../../../assets/fonts/WorkSans-SemiBold.ttf';

const faces = [
  // An icon has no likeness to show until its font is there; texts change their face then.
  { family: 'Meridane-v2', file: meridaneIcons, display: 'block' },
  { family: 'Spoof-SemiBold', file: spoofSemiBold, display: 'swap' },
  { family: 'WorkSans-Regular', file: workSansRegular, display: 'swap' },
  { family: 'WorkSans-SemiBold', file: workSansSemiBold, display: 'swap' },
];

/** Names the fonts to the browser, which fetches each when a text first asks for it. */
export const loadFonts = () => {
  const style = document.createElement('style');
  style.textContent = faces
    .map(
      ({ family, file, display }) =>
        `@font-face { font-family: '${family}'; src: url('${file}'); font-display: ${display}; }`,
    )
    .join('\n');
  document.head.append(style);
};
