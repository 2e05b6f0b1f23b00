import { randomUUID } from 'node:crypto';
import type { SocketService } from '../http/Service';
import { takePlanned } from '../http/takePlanned';
import { nowIn } from '../world/World';
import { chatUserOf } from './chatUser';
import { unreadTotals } from './conversations';
import { send } from './events';
import { Refusal } from './Refusal';
import type { ChatConnection } from './records';
import { userView } from './views';

/** The connection over which a chat client hears of everything. */
export const connectChat: SocketService = async (socket, request, world) => {
  const { searchParams, origin } = new URL(request.url);
  const refuse = (refusal: object) => {
    socket.send(JSON.stringify({ error: refusal }));
    // By this code the client knows that it has to do something else than to try again.
    socket.close(1000);
  };
  const next = await takePlanned(world, 'chat/connect');
  if (next?.silence) return socket.terminate();
  if (next || world.chat.refusesConnections)
    return refuse({ code: 4, StatusCode: next?.status ?? 400, message: 'Connection refused' });
  try {
    const userId = chatUserOf(world, searchParams.get('authorization'));
    const connection: ChatConnection = { id: randomUUID(), userId, origin, socket, watched: new Set() };
    const beat = () => ({
      type: 'health.check',
      connection_id: connection.id,
      cid: '*',
      created_at: new Date(nowIn(world)).toISOString(),
    });
    world.chat.connections.add(connection);
    socket.on('close', () => world.chat.connections.delete(connection));
    socket.on('message', () => send(connection, beat()));
    const me = {
      ...userView(world, userId),
      devices: world.chat.devices.get(userId) ?? [],
      mutes: [],
      channel_mutes: [],
      ...unreadTotals(world, userId),
    };
    send(connection, { ...beat(), me });
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    refuse(error);
  }
};
