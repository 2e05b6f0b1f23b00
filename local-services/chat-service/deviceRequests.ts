import type { ChatCall } from './ChatCall';

export const askDevices = ({ world, userId, method, body, query }: ChatCall) => {
  const held = world.chat.devices.get(userId) ?? [];
  if (method === 'GET') return { devices: held };
  const id = method === 'DELETE' ? query.get('id') : body.id;
  const others = held.filter((device) => device.id !== id);
  const { push_provider, push_provider_name } = body;
  world.chat.devices.set(
    userId,
    method === 'DELETE' ? others : [...others, { id, push_provider, push_provider_name }],
  );
  return {};
};
