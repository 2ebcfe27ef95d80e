import { createAction, type Reducer, type Store } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';

import { isRecord } from '@/content/records';

import { type KeptKey, readStoredState, selectKeptState } from './keptState';
import type { StorageAdapter } from './storageAdapter';

type Fields = Record<string, unknown>;

/** A part of the state, and where it lies between two launches. */
interface KeptPart {
  key: KeptKey;
  storage: StorageAdapter;
}

export interface Persistor {
  /** Done once each part is back or has proved unreadable. */
  restored: Promise<unknown>;
  /** Done once every change so far is written. */
  flush: () => Promise<unknown>;
}

const restoreState = createAction<{ key: KeptKey; stored: Fields }>('persistence/restoreState');

/** A stored record is laid over the present one: what a new version has added to it keeps its first value. */
const merge = (present: unknown, stored: unknown) =>
  isRecord(present) && isRecord(stored) ? { ...present, ...stored } : stored;

const mergeFields = (present: Fields, stored: Fields): Fields => ({
  ...present,
  ...Object.fromEntries(Object.entries(stored).map(([name, value]) => [name, merge(present[name], value)])),
});

/** Lets the store take back what was kept. */
export const withRestoredState =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    if (!state || !restoreState.match(action)) return reducer(state, action);
    const { key, stored } = action.payload;
    const slices = state as Fields;
    const next =
      key === 'root' ? mergeFields(slices, stored) : { ...slices, [key]: mergeFields(slices[key] as Fields, stored) };
    return next as State;
  };

/** Phones hold entries of this form: a record of texts, one for each field. */
const getEntryName = (key: KeptKey) => `persist:${key}`;

export async function readKeptPart({ key, storage }: KeptPart): Promise<Fields | undefined> {
  const texts: unknown = JSON.parse((await storage.getItem(getEntryName(key))) ?? 'null');
  if (!isRecord(texts)) return undefined;
  const fields = Object.entries(texts).filter(([name]) => name !== '_persist'); // a note of earlier versions
  const stored = Object.fromEntries(fields.map(([name, text]) => [name, JSON.parse(text as string) as unknown]));
  return readStoredState(key, stored);
}

/** Only fields that have changed are put into text anew. What the device couldn't keep is tried again with the next change. */
function createWriter({ key, storage }: KeptPart) {
  let written: Fields = {};
  let texts: Record<string, string> = {};
  return async (state: Fields) => {
    const fields = selectKeptState(key, state);
    if (shallowEqual(fields, written)) return;
    const toText = ([name, value]: [string, unknown]) =>
      [name, value === written[name] ? texts[name] : JSON.stringify(value)] as const;
    const next = Object.fromEntries(Object.entries(fields).map(toText)) as Record<string, string>;
    await storage.setItem(getEntryName(key), JSON.stringify(next));
    texts = next;
    written = fields;
  };
}

/** Brings each part back, and from then on writes its changes: those of one moment together, in their order. */
export function persistState(store: Store<object>, parts: readonly KeptPart[]): Persistor {
  const writers = new Map<KeptKey, ReturnType<typeof createWriter>>();
  const failing = new Set<KeptKey>();
  let writing: Promise<unknown> = Promise.resolve();
  let isDue = false;

  const writeChanges = () => {
    isDue = false;
    const state = store.getState() as Fields;
    const keep = async ([key, write]: [KeptKey, ReturnType<typeof createWriter>]) => {
      try {
        await write(state);
        failing.delete(key);
      } catch (failure) {
        if (!failing.has(key)) console.error(`The state "${key}" could not be kept:`, failure);
        failing.add(key);
      }
    };
    return Promise.all([...writers].map(keep));
  };
  store.subscribe(() => {
    if (isDue) return;
    isDue = true;
    writing = writing.then(writeChanges);
  });

  const restore = async (part: KeptPart) => {
    const { key } = part;
    const stored = await readKeptPart(part).catch(() => undefined); // what can't be read begins anew
    writers.set(key, createWriter(part));
    if (stored) store.dispatch(restoreState({ key, stored }));
  };
  return { restored: Promise.all(parts.map(restore)), flush: () => writing };
}
