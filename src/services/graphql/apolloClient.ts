import type { ApolloClient } from '@apollo/client';

let client: ApolloClient | undefined;

/** The process-wide client, or nothing before `initApolloClient`. */
export const getApolloClient = () => client;

export const setApolloClient = (next: ApolloClient) => {
  client = next;
};
