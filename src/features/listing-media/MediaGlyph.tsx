import Svg, { Path } from 'react-native-svg';
import { colors } from '@/mobile-ui-library/theme/theme';

const drawings = {
  play: 'M8 5v14l11-7z',
  pause: 'M6 5h4v14H6zM14 5h4v14h-4z',
  fullscreen: 'M5 14v5h5v-2H7v-3zM5 10h2V7h3V5H5zM14 5v2h3v3h2V5zM17 17h-3v2h5v-5h-2z',
};

/** The marks of a film's controls, which the icon font lacks. */
export const MediaGlyph = ({ name, size }: { name: keyof typeof drawings; size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d={drawings[name]} fill={colors.white} />
  </Svg>
);
