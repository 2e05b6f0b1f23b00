import http from 'node:http';
import type { AddressInfo } from 'node:net';
import { Readable } from 'node:stream';

type Handler = (request: Request) => Promise<Response | undefined>;

const toRequest = (incoming: http.IncomingMessage, origin: string) => {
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
  outgoing.writeHead(response.status);
  outgoing.end(Buffer.from(await response.arrayBuffer()));
};

/** Serves the handler on the loopback address. No answer from it means a broken connection. */
export const listen = (port: number, handler: Handler) =>
  new Promise<string>((resolve, reject) => {
    const server = http.createServer(async (incoming, outgoing) => {
      try {
        const response = await handler(toRequest(incoming, `http://${incoming.headers.host ?? 'localhost'}`));
        if (response) await send(response, outgoing);
        else incoming.socket.destroy();
      } catch (error) {
        console.error(error);
        if (!outgoing.headersSent) outgoing.writeHead(500);
        outgoing.end();
      }
    });
    server.on('error', reject);
    server.listen(port, '127.0.0.1', () => {
      resolve(`http://localhost:${(server.address() as AddressInfo).port}`);
    });
  });
