import { findSection, type SectionType } from './sections';
import { useSelectedPropertyContent } from './useGetPropertyContent';

/** One section of what editors write about the chosen hotel. */
export function useSelectedPropertySection(type: SectionType) {
  const { data, isLoading, error, refetch } = useSelectedPropertyContent();
  return { section: findSection(data, type), isLoading, hasFailed: error !== null && !data, retry: refetch };
}
