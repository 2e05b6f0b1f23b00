import type { WebSocket } from 'ws';
import { appPages } from './app-pages/appPages';
import { connectCalls } from './chat-service/calls';
import { chatService } from './chat-service/chatService';
import { connectChat } from './chat-service/connect';
import { control } from './control/control';
import { flagService } from './flag-service/flagService';
import type { Service, SocketService } from './http/Service';
import { imageHost } from './image-host/imageHost';
import { logCollector } from './log-collector/logCollector';
import { mailbox } from './mailbox/mailbox';
import { maps } from './maps/maps';
import { marketplaceApi } from './marketplace-api/marketplaceApi';
import { objectStorage } from './object-storage/objectStorage';
import { paymentProvider } from './payment-provider/paymentProvider';
import { sitePages } from './site-pages/sitePages';
import { videos } from './videos/videos';
import { makeWorld } from './world/makeWorld';
import { pause } from './world/time';
import { cutSockets } from './world/World';

/** Which service answers below which path; the first row that fits. */
const rows: [path: string, service: Service][] = [
  ['/api/graphql', marketplaceApi],
  ['/flags/frontend', flagService],
  ['/images/', imageHost],
  ['/videos/', videos],
  ['/storage/', objectStorage],
  ['/v1/logs', logCollector],
  ['/maps/api/', maps],
  ['/site/', sitePages],
  ['/mailbox', mailbox],
  ['/chat-service/', chatService],
  ['/payment-provider/', paymentProvider],
  ['/', appPages],
];

const socketRows: Record<string, SocketService> = {
  '/chat-service/connect': connectChat,
  '/chat-service/calls': connectCalls,
};

const openToOtherPages = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': '*, authorization',
  'access-control-allow-methods': 'GET, POST, DELETE, OPTIONS',
};

/** All services of one world. The control endpoint may put another world in its place. */
export const makeServices = (site: string) => {
  let world = makeWorld(site);
  const answer = async (request: Request): Promise<Response | undefined> => {
    const { pathname, searchParams } = new URL(request.url);
    if (pathname.startsWith('/control')) {
      return control(request, world, (next) => {
        cutSockets(world);
        world = next;
      });
    }
    const wanted = pathname === '/' && searchParams.get('site');
    if (wanted && wanted !== world.site) {
      cutSockets(world);
      world = makeWorld(wanted);
    }
    const service = rows.find(([path]) => pathname.startsWith(path))?.[1] ?? appPages;
    if (service !== appPages) {
      if (world.isOffline) return undefined;
      await pause(world.latency);
      if (request.method === 'OPTIONS') return new Response(null, { status: 204, headers: openToOtherPages });
    }
    const response = await service(request, world);
    for (const [name, value] of Object.entries(openToOtherPages)) response?.headers.set(name, value);
    return response;
  };
  const connect = async (request: Request) => {
    const service = socketRows[new URL(request.url).pathname];
    await pause(world.latency);
    if (!service || world.isOffline) return undefined;
    return (socket: WebSocket) => {
      world.sockets.add(socket);
      socket.on('close', () => world.sockets.delete(socket));
      service(socket, request, world);
    };
  };
  return { answer, connect };
};
