import { Config } from '@/config/Config';
import type { CallAccess, CallUser } from '@/platform/Call';
import { getPerson } from '@/services/session/person';
import { fetchStreamToken } from '../notifications/fetchStreamToken';
import { makeTokenProvider } from '../session/makeTokenProvider';

export const makeCallAccess = (user: CallUser, token: string): CallAccess => ({
  apiKey: Config.STREAM_CHAT_API_KEY,
  address: Config.STREAM_CHAT_URL,
  user,
  getToken: makeTokenProvider({
    token,
    fetchToken: fetchStreamToken,
    isWanted: () => getPerson().id === user.id,
  }),
});
