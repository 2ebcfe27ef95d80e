import { findBrandInfoByBrandId } from './brands';
import { useAppConfig } from './useGetAppConfig';

/** Whether stays at the brand's hotels earn points. Only an explicit no in the configuration says otherwise. */
export const useIsZRParticipant = (brandId?: string | null): boolean =>
  findBrandInfoByBrandId(useAppConfig().brandInfo, brandId)?.brandInZR ?? true;
