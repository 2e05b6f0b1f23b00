import { keepInOutbox } from './outbox';

export const logMarketingTag = async (name: string, parameters: Record<string, unknown>): Promise<void> =>
  keepInOutbox('marketingTags', name, parameters);
