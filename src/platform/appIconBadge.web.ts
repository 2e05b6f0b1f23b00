import { keepInOutbox } from './outbox';

export const setAppIconBadge = async (count: number) => keepInOutbox('notifications', 'setBadgeCount', count);
