export const USER_AGENT_HEADER_NAME = 'user-agent';
export const PROXY_API_HEADER_TOKEN_NAME = 'x-lms-proxy-api-token';
export const OSTRELL_SESSION_ID_HEADER = 'x-ostrell-session-id';
