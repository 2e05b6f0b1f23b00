import { keepInOutbox } from './outbox';

/** Browsers let no page open their settings. */
export const openSettings = () => keepInOutbox('system', 'openSettings');
