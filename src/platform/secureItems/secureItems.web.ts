/** Browsers have no protected place: the items last as long as the page. */
const items = new Map<string, string>();

export const getSecureItem = async (name: string): Promise<string | null> => items.get(name) ?? null;
export const setSecureItem = async (name: string, value: string): Promise<void> => void items.set(name, value);
export const deleteSecureItem = async (name: string): Promise<void> => void items.delete(name);
