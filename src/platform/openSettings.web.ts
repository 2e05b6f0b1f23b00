import { noteSent } from './sentToServices';

/** Browsers let no page open their settings. */
export const openSettings = () => noteSent('system', 'openSettings');
