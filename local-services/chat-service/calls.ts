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
type Frame = Ring | { type: 'accept' | 'leave' | 'reject' | 'return'; id: string; reason?: string };

type CallRecord = {
  id: string;
  type: string;
  callerId: string;
  memberIds: string[];
  acceptedAt?: number;
  /** When the first one hung up. */
  endedAt?: number;
  /** Who is in the call, by user: over one connection each. */
  present: Map<string, ChatConnection>;
};

/** How long somebody who has lost the connection still counts as being in the call. */
const PATIENCE = 10_000;

/** By world, so that a new one begins without calls. */
const rooms = new WeakMap<World, { callers: Set<ChatConnection>; calls: Map<string, CallRecord> }>();

const roomOf = (world: World) => {
  const room = rooms.get(world) ?? { callers: new Set(), calls: new Map() };
  rooms.set(world, room);
  return room;
};

/** The id begins with that of the conversation from which the call was placed. */
const conversationIdOf = (callId: string) => callId.slice(0, callId.lastIndexOf('_'));

const writeItsEnd = (world: World, call: CallRecord) => {
  const { id, type, callerId, memberIds, acceptedAt, endedAt = nowIn(world) } = call;
  const isConducted = acceptedAt !== undefined;
  postSystemMessage(world, conversationIdOf(id), isConducted ? 'CallConducted' : 'CallMissed', {
    initiatorId: callerId,
    receiverId: memberIds.find((member) => member !== callerId),
    callStatus: isConducted ? 'Conducted' : 'Missed',
    duration: isConducted ? Math.round((endedAt - acceptedAt) / 1000) : 0,
    callType: type,
  });
};

const makeRecord = (world: World, caller: ChatConnection, { id, call }: Ring): CallRecord => {
  const callerId = caller.userId;
  const members = world.chat.conversations.get(conversationIdOf(id))?.members;
  const memberIds = call.members.map((member) => member.user_id);
  if (!members || ![callerId, ...memberIds].every((member) => members.has(member)))
    throw new Refusal(403, 'Not a member of this conversation');
  return { id, type: call.type, callerId, memberIds, present: new Map([[callerId, caller]]) };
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

  const tellOthers = ({ memberIds }: CallRecord, frame: object) => {
    for (const other of callers)
      if (other !== connection && memberIds.includes(other.userId)) send(other, frame);
  };
  const tellPresent = ({ id, present, acceptedAt }: CallRecord) => {
    if (acceptedAt === undefined) return;
    for (const one of present.values()) send(one, { type: 'present', id, participants: present.size });
  };

  const ring = (frame: Ring) => {
    const record = makeRecord(world, connection, frame);
    calls.set(record.id, record);
    const call = {
      ...frame.call,
      id: record.id,
      createdAt: new Date(nowIn(world)).toISOString(),
      creator: userView(world, userId),
      members: record.memberIds.map((id) => userView(world, id)),
    };
    for (const other of callers) {
      const isCalled = other.userId !== userId && record.memberIds.includes(other.userId);
      if (isCalled || other === connection) send(other, { type: 'ring', call });
    }
  };

  const end = (call: CallRecord, frame: object) => {
    tellOthers(call, frame);
    calls.delete(call.id);
    writeItsEnd(world, call);
  };

  const accept = (call: CallRecord) => {
    call.acceptedAt ??= nowIn(world);
    call.present.set(userId, connection);
    for (const other of callers)
      if (other !== connection && other.userId === userId) send(other, { type: 'over', id: call.id });
    tellPresent(call);
  };

  /** A call stays open for whoever is left in it. */
  const leave = (call: CallRecord) => {
    call.present.delete(userId);
    call.endedAt ??= nowIn(world);
    if (call.acceptedAt !== undefined && call.present.size > 0) tellPresent(call);
    else end(call, { type: 'over', id: call.id });
  };

  const returnTo = (call: CallRecord) => {
    if (call.present.has(userId)) call.present.set(userId, connection);
    else if (call.acceptedAt !== undefined) return send(connection, { type: 'over', id: call.id });
    tellPresent(call);
  };

  const answer = (frame: Exclude<Frame, Ring>) => {
    const call = calls.get(frame.id);
    if (!call?.memberIds.includes(userId)) return send(connection, { type: 'over', id: frame.id });
    if (frame.type === 'accept') accept(call);
    if (frame.type === 'return') returnTo(call);
    if (frame.type === 'leave') leave(call);
    if (frame.type === 'reject') end(call, frame);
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
    const leaveUnlessBack = (call: CallRecord) => {
      if (calls.has(call.id) && call.present.get(userId) === connection) leave(call);
    };
    for (const call of calls.values()) setTimeout(() => leaveUnlessBack(call), PATIENCE).unref();
  });
};
