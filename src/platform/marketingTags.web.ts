import { noteSent } from './sentToServices';

export const logMarketingTag = async (name: string, parameters: Record<string, unknown>): Promise<void> =>
  noteSent('marketingTags', name, parameters);
