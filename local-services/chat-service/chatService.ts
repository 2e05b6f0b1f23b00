import { json } from '../http/answers';
import { withOrigin } from '../http/ownAddresses';
import type { Service } from '../http/Service';
import { takePlanned } from '../http/takePlanned';
import type { ChatCall } from './ChatCall';
import { askChannel, ban, search } from './channelRequests';
import { chatUserOf } from './chatUser';
import { askDevices } from './deviceRequests';
import { askMessage } from './messageRequests';
import { Refusal } from './Refusal';

const requests: Record<string, (call: ChatCall) => object> = {
  app: () => ({ app: { file_upload_config: {}, image_upload_config: {} } }),
  channels: askChannel,
  messages: askMessage,
  moderation: ban,
  search,
  devices: askDevices,
};

/** Stands in for the hosted chat: the requests that its client and the chat views send. */
export const chatService: Service = async (request, world) => {
  const { pathname, searchParams: query, origin } = new URL(request.url);
  const path = pathname.replace('/chat-service/', '').split('/').map(decodeURIComponent);
  const text = await request.text();
  const body = text ? JSON.parse(text) : {};
  const operation = `chat/${path.at(-1)}`;
  world.sent.requests.push({ operation, variables: body, headers: {} });
  const next = await takePlanned(world, operation);
  if (next?.silence) return undefined;
  if (next?.status)
    return json({ code: 0, message: 'Planned failure', StatusCode: next.status }, next.status);
  try {
    const userId = chatUserOf(world, request.headers.get('authorization'));
    const connection = [...world.chat.connections].find(({ id }) => id === query.get('connection_id'));
    const ask = requests[path[0] ?? ''];
    if (!ask) throw new Refusal(404, `The local chat has no request "${pathname}"`);
    const answer = ask({ world, userId, origin, path, method: request.method, query, body, connection });
    return json(JSON.parse(JSON.stringify(answer, (_, value) => withOrigin(value, origin))));
  } catch (error) {
    if (error instanceof Refusal) return json(error, error.status);
    throw error;
  }
};
