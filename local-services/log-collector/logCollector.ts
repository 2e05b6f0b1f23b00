/*
 * Unpacks the nested export, resource by resource and scope by scope, into one flat entry per
 * record in the world's list of sent logs.
 */
import { json } from '../http/answers';
import type { Service } from '../http/Service';

type Value = { stringValue?: string; intValue?: string | number; boolValue?: boolean; doubleValue?: number };
type Attribute = { key: string; value: Value };
type Record = { severityText?: string; body?: Value; attributes?: Attribute[] };
type Export = {
  resourceLogs: { resource?: { attributes?: Attribute[] }; scopeLogs: { logRecords: Record[] }[] }[];
};

/**
 * Each value object carries its content under a key named for its type, so the first one is taken:
 * key "a" with intValue 3 becomes { a: 3 }.
 */
const plain = (attributes: Attribute[] = []) =>
  Object.fromEntries(attributes.map(({ key, value }) => [key, Object.values(value)[0]]));

/** Takes log records by the OTLP/HTTP protocol in JSON, and keeps them in a form that reads well. */
export const logCollector: Service = async (request, world) => {
  if (!request.headers.get('authorization')?.startsWith('Basic '))
    return json({ message: 'Sign in first.' }, 401);
  const { resourceLogs } = (await request.json()) as Export;
  for (const { resource, scopeLogs } of resourceLogs) {
    for (const { severityText, body, attributes } of scopeLogs.flatMap(({ logRecords }) => logRecords)) {
      // Attributes called severity or message replace the fields above; resource comes last and
      // stays.
      world.sent.logs.push({
        severity: severityText,
        message: body?.stringValue,
        ...plain(attributes),
        resource: plain(resource?.attributes),
      });
    }
  }
  return json({ partialSuccess: {} });
};
