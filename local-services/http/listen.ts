/*
 * Bridges Node's HTTP server and handlers written against the web Request and Response. A plain
 * call is converted, answered and copied back; an upgrade is converted the same way, but ends in a
 * WebSocket handshake or a closed stream. Both kinds share one port.
 */
import http from 'node:http';
import type { AddressInfo } from 'node:net';
import { Readable } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';

type Handler = {
  answer: (request: Request) => Promise<Response | undefined>;
  /** What to do with a WebSocket; nothing where none is offered. */
  connect: (request: Request) => Promise<((socket: WebSocket) => void) | undefined>;
};

const toRequest = (incoming: http.IncomingMessage) => {
  const origin = `http://${incoming.headers.host ?? 'localhost'}`;
  // Request throws when a GET or HEAD comes with a body.
  const hasBody = incoming.method !== 'GET' && incoming.method !== 'HEAD';
  const headers = Object.entries(incoming.headers).flatMap(([name, value]): [string, string][] =>
    value === undefined ? [] : [[name, String(value)]],
  );
  return new Request(new URL(incoming.url ?? '/', origin), {
    method: incoming.method,
    headers,
    // Node's Request takes a stream as body only together with `duplex`, which the types don't know.
    ...(hasBody && ({ body: Readable.toWeb(incoming), duplex: 'half' } as RequestInit)),
  });
};

const send = async (response: Response, outgoing: http.ServerResponse) => {
  response.headers.forEach((value, name) => {
    outgoing.setHeader(name, value);
  });
  // Headers have to be set before this call, which sends them off.
  outgoing.writeHead(response.status);
  outgoing.end(Buffer.from(await response.arrayBuffer()));
};

/** Serves the handler on the loopback address. No answer from it means a broken connection. */
export const listen = (port: number, { answer, connect }: Handler) =>
  new Promise<{ address: string; close: () => void }>((resolve, reject) => {
    // Opens no port of its own; the upgrade handler below passes connections to it.
    const sockets = new WebSocketServer({ noServer: true });
    const server = http.createServer(async (incoming, outgoing) => {
      try {
        const response = await answer(toRequest(incoming));
        if (response) await send(response, outgoing);
        else incoming.socket.destroy();
      } catch (error) {
        console.error(error);
        // A failure while sending may come after the headers went out, and writing them twice
        // would throw.
        if (!outgoing.headersSent) outgoing.writeHead(500);
        outgoing.end();
      }
    });
    server.on('upgrade', async (incoming, stream, head) => {
      // Attached before the wait below, since a stream error without a listener would end the
      // process.
      stream.on('error', () => stream.destroy());
      const accept = await connect(toRequest(incoming));
      if (accept) sockets.handleUpgrade(incoming, stream, head, accept);
      else stream.destroy();
    });
    server.on('error', reject);
    server.listen(port, '127.0.0.1', () => {
      // Reads the port from the server, so port 0 reports the one the system chose.
      const address = `http://localhost:${(server.address() as AddressInfo).port}`;
      // Stopping new connections is not enough: ones still in use would keep the server open.
      resolve({ address, close: () => server.close().closeAllConnections() });
    });
  });
