import { FontDisplay, loadAsync } from 'expo-font';
import { logger } from '@/services/logger/logger';
import meridaneIcons from '../../../assets/fonts/Meridane-v2.ttf';
import spoofSemiBold from '../../../assets/fonts/Spoof-SemiBold.ttf';
import workSansRegular from '../../../assets/fonts/WorkSans-Regular.ttf';
import workSansSemiBold from '../../../assets/fonts/WorkSans-SemiBold.ttf';

const textFont = (uri: number) => ({ uri, display: FontDisplay.SWAP });

/** Starts loading the fonts. Texts show at once and change their face when it is there. */
export const loadFonts = () => {
  loadAsync({
    // An icon has no likeness to show until its font is there.
    'Meridane-v2': { uri: meridaneIcons, display: FontDisplay.BLOCK },
    'Spoof-SemiBold': textFont(spoofSemiBold),
    'WorkSans-Regular': textFont(workSansRegular),
    'WorkSans-SemiBold': textFont(workSansSemiBold),
  }).catch((error) => logger.recordError(error, 'FontsLoadError'));
};
