import { getLocalCompanyAddress } from '@/platform/localCompany/getLocalCompanyAddress';

/** Where the local hotel company answers, worked out anew on each call. */
export const getAndroidMockBaseUrl = (): string => getLocalCompanyAddress();
