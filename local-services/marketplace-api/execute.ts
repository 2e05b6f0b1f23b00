import fs from 'node:fs';
import {
  buildSchema,
  defaultFieldResolver,
  type ExecutionResult,
  execute,
  type GraphQLError,
  type GraphQLFieldResolver,
  getNamedType,
  isLeafType,
  parse,
  validate,
} from 'graphql';
import { withOrigin } from '../http/ownAddresses';
import { ApiError } from './ApiError';
import { answers, fields } from './answers';
import type { Call } from './Call';

const schema = buildSchema(fs.readFileSync('schema.graphql', 'utf8'));
const roots = [schema.getQueryType(), schema.getMutationType()];

const resolveField: GraphQLFieldResolver<unknown, Call> = (source, args, call, info) => {
  if (roots.includes(info.parentType)) {
    const answer = answers[info.fieldName];
    if (!answer) throw new Error(`The local services don't answer "${info.fieldName}" yet.`);
    return answer(args, call);
  }
  const field = fields[info.parentType.name]?.[info.fieldName];
  const value = field ? field(source, args, call) : defaultFieldResolver(source, args, call, info);
  return isLeafType(getNamedType(info.returnType)) ? withOrigin(value, call.origin) : value;
};

const described = (error: GraphQLError) => {
  const { originalError } = error;
  const translationKey =
    originalError instanceof ApiError ? originalError.translationKey : 'common.unexpectedError';
  const values = originalError instanceof ApiError ? originalError.values : {};
  return { ...error.toJSON(), translationKey, values, extensions: { translationKey, values } };
};

export type Operation = { operationName?: string; query: string; variables?: Record<string, unknown> };

export const refusal = (error: ApiError) => ({
  data: null,
  errors: [
    {
      message: error.message,
      translationKey: error.translationKey,
      values: error.values,
      extensions: { translationKey: error.translationKey, values: error.values },
    },
  ],
});

export const run = async ({ query, variables, operationName }: Operation, call: Call) => {
  const document = parse(query);
  const mistakes = validate(schema, document);
  if (mistakes.length) return { errors: mistakes.map(described) };
  const result: ExecutionResult = await execute({
    schema,
    document,
    variableValues: variables,
    operationName,
    contextValue: call,
    fieldResolver: resolveField,
  });
  return { ...result, errors: result.errors?.map(described) };
};
