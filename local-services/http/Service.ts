import type { World } from '../world/World';

/** Answers a request; no answer breaks the connection. */
export type Service = (
  request: Request,
  world: World,
) => Response | undefined | Promise<Response | undefined>;
