import { noteSent } from './sentToServices';

export const setAppIconBadge = async (count: number) => noteSent('notifications', 'setBadgeCount', count);
