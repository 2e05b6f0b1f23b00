import { createContext, useContext } from 'react';

/** What an avatar's parts know of each other: whether its picture is there. */
export const AvatarContext = createContext({ isLoaded: false, setIsLoaded: (_isLoaded: boolean) => {} });

export const useAvatar = () => useContext(AvatarContext);
