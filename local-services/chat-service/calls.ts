import type { SocketService } from '../http/Service';
import { nowIn, type World } from '../world/World';
import { postSystemMessage } from './changesByMarketplace';
import { chatUserOf } from './chatUser';
import { send } from './events';
import { Refusal } from './Refusal';
import type { ChatConnection } from './records';
import { userView } from './views';

type Ring = {
  type: 'ring';
  id: string;
  call: { type: string; members: { user_id: string }[]; custom: object };
};
type Frame = Ring | { type: 'accept' | 'leave' | 'reject'; id: string; reason?: string };

type CallRecord = {
  id: string;
  type: string;
  callerId: string;
  memberIds: string[];
  acceptedAt?: number;
};

/** By world, so that a new one begins without calls. */
const rooms = new WeakMap<World, { callers: Set<ChatConnection>; calls: Map<string, CallRecord> }>();

const roomOf = (world: World) => {
  const room = rooms.get(world) ?? { callers: new Set(), calls: new Map() };
  rooms.set(world, room);
  return room;
};

/** The id begins with that of the conversation from which the call was placed. */
const conversationIdOf = (callId: string) => callId.slice(0, callId.lastIndexOf('_'));

const writeItsEnd = (world: World, { id, type, callerId, memberIds, acceptedAt }: CallRecord) => {
  const isConducted = acceptedAt !== undefined;
  postSystemMessage(world, conversationIdOf(id), isConducted ? 'CallConducted' : 'CallMissed', {
    initiatorId: callerId,
    receiverId: memberIds.find((member) => member !== callerId),
    callStatus: isConducted ? 'Conducted' : 'Missed',
    duration: isConducted ? Math.round((nowIn(world) - acceptedAt) / 1000) : 0,
    callType: type,
  });
};

const makeRecord = (world: World, callerId: string, { id, call }: Ring): CallRecord => {
  const members = world.chat.conversations.get(conversationIdOf(id))?.members;
  const memberIds = call.members.map((member) => member.user_id);
  if (!members || ![callerId, ...memberIds].every((member) => members.has(member)))
    throw new Refusal(403, 'Not a member of this conversation');
  return { id, type: call.type, callerId, memberIds };
};

/** Calls between pages: who is rung, who answers, and what the conversation says of it afterwards. */
export const connectCalls: SocketService = (socket, request, world) => {
  const { searchParams, origin } = new URL(request.url);
  const { callers, calls } = roomOf(world);
  let userId = '';
  try {
    userId = chatUserOf(world, searchParams.get('authorization'));
  } catch {
    return socket.close();
  }
  const connection: ChatConnection = { id: '', userId, origin, socket, watched: new Set() };
  callers.add(connection);

  const tell = ({ memberIds }: CallRecord, frame: object, isForSenderToo = false) => {
    for (const other of callers) {
      const isSender = other.userId === userId;
      if (memberIds.includes(other.userId) && (isForSenderToo || !isSender)) send(other, frame);
    }
  };

  const ring = (frame: Ring) => {
    const record = makeRecord(world, userId, frame);
    calls.set(record.id, record);
    const members = record.memberIds.map((id) => userView(world, id));
    const call = {
      ...frame.call,
      id: record.id,
      createdAt: new Date(nowIn(world)).toISOString(),
      creator: userView(world, userId),
      members,
    };
    tell(record, { type: 'ring', call }, true);
  };

  const answer = (frame: Exclude<Frame, Ring>) => {
    const call = calls.get(frame.id);
    if (!call?.memberIds.includes(userId)) return;
    tell(call, frame);
    if (frame.type === 'accept') {
      call.acceptedAt ??= nowIn(world);
      return;
    }
    calls.delete(call.id);
    writeItsEnd(world, call);
  };

  socket.on('message', (text) => {
    const frame: Frame = JSON.parse(String(text));
    try {
      if (frame.type === 'ring') ring(frame);
      else answer(frame);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
    }
  });
  socket.on('close', () => {
    callers.delete(connection);
    const isElsewhere = [...callers].some((other) => other.userId === userId);
    if (isElsewhere) return;
    for (const { id, callerId, acceptedAt } of [...calls.values()]) {
      if (callerId === userId || acceptedAt !== undefined) answer({ type: 'leave', id });
    }
  });
};
