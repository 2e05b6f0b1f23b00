import { FontDisplay, loadAsync } from 'expo-font';
import { logger } from '@/services/logger/logger';
import iconFont from '../../../assets/fonts/Meridane-v2.ttf';

/** Starts loading the icon font; icons keep their place until it is there. */
export const loadIconFont = () => {
  loadAsync({ 'Meridane-v2': { uri: iconFont, display: FontDisplay.BLOCK } }).catch((error) =>
    logger.recordError(error, 'FontsLoadError'),
  );
};
