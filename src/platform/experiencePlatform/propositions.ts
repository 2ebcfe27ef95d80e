/*
 * Asks for proposals through the function it is given and remembers, for each surface, the promise
 * of the answer. Surfaces asked for together share one answer, from which reading picks those of
 * its own scope.
 */
import { getAppId } from '@/platform/appInfo/appInfo';

import type { ExperiencePlatform, Proposition } from './types';

interface Answer {
  handle?: { type: string; payload?: (Proposition & { scope: string })[] }[];
}

const getScope = (surface: string): string => `mobileapp://${getAppId()}/${surface}`;

/** Keeps the platform's last answer for each surface. Whoever reads while a question is under way waits for it. */
export function createPropositions(
  ask: (question: object) => Promise<unknown>,
): Pick<ExperiencePlatform, 'updatePropositions' | 'getPropositions'> {
  const answers = new Map<string, Promise<Answer>>();

  async function read(surface: string): Promise<[string, Proposition[]]> {
    // A surface that was never asked for has no answer and yields an empty list.
    const { handle = [] } = (await answers.get(surface)) ?? {};
    const decisions = handle.filter(({ type }) => type === 'personalization:decisions');
    const all = decisions.flatMap(({ payload = [] }) => payload);
    return [surface, all.filter(({ scope }) => scope === getScope(surface))];
  }

  return {
    async updatePropositions(surfaces) {
      const answer = ask({ personalization: { surfaces: surfaces.map(getScope) } }) as Promise<Answer>;
      // Stored before the wait, so that readers join it. A failed answer stays too, and reading
      // rejects until the next update.
      for (const surface of surfaces) answers.set(surface, answer);
      await answer;
    },
    getPropositions: async (surfaces) => Object.fromEntries(await Promise.all(surfaces.map(read))),
  };
}
