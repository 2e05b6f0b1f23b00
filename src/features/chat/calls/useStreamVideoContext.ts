import { createContext, useContext } from 'react';
import type { CallClient } from '@/platform/Call';

/** Without a client nobody can call or be called. */
export const StreamVideoContext = createContext<{ videoClient?: CallClient }>({});

export const useStreamVideoContext = () => useContext(StreamVideoContext);
