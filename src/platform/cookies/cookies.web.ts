import type { Cookie } from './types';

/** Pages of other hosts keep their cookies from this one, so there is nothing to write. */
export const setCookie = async (_address: string, _cookie: Cookie): Promise<void> => undefined;
export const removeCookie = async (_address: string, _name: string): Promise<void> => undefined;
export const clearAllCookies = async (): Promise<void> => undefined;
