import type { WebSocket } from 'ws';
import type { World } from '../world/World';

/** Answers a request; no answer breaks the connection. */
export type Service = (
  request: Request,
  world: World,
) => Response | undefined | Promise<Response | undefined>;

/** Talks over a connection that stays open. */
export type SocketService = (socket: WebSocket, request: Request, world: World) => void | Promise<void>;
