import { FontDisplay, loadAsync } from 'expo-font';
import { logger } from '@/services/logger/logger';
import spoofSemiBold from '../../../assets/fonts/Spoof-SemiBold.ttf';
import workSansRegular from '../../../assets/fonts/WorkSans-Regular.ttf';
import workSansSemiBold from '../../../assets/fonts/WorkSans-SemiBold.ttf';

const textFont = (uri: number) => ({ uri, display: FontDisplay.SWAP });

/** Starts loading the fonts. Texts show at once and change their face when it is there. */
export const loadFonts = () => {
  loadAsync({
    'Spoof-SemiBold': textFont(spoofSemiBold),
    'WorkSans-Regular': textFont(workSansRegular),
    'WorkSans-SemiBold': textFont(workSansSemiBold),
  }).catch((error) => logger.recordError(error, 'FontsLoadError'));
};
