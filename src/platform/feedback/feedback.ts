import { getBuildExtras } from '@/platform/appInfo/buildExtras';

import { companyFeedback } from './localCompany/companyFeedback';
import type { Feedback } from './types';

/** The feedback-survey service has only a closed SDK, which no public registry carries. Bind it here, in place of `null`. */
const vendor = null as Feedback | null;

/** In the mock flavour the local hotel company asks the questions. */
export const feedback = getBuildExtras().appVariant === 'mock' ? companyFeedback : vendor;
