/** Phones send every header under its own name. */
export const nameRequestHeaders = (_headers: { [name: string]: unknown }): void => undefined;

export const readSetCookie = (headers: { [name: string]: unknown }): unknown => headers['set-cookie'];
