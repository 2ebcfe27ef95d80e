import { getLocaleRoot } from '@/content/localeCodes';
import { feedback } from '@/platform/feedback/feedback';
import { settings } from '@/platform/settings/settings';
import { SupportedLanguages } from '@/services/http/constants';

export const FeedbackType = { General: 'general', PostStay: 'postStay' } as const;
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType];

const englishForms = { general: '24383', postStay: '27968' };
const spanishForms = { general: '28861', postStay: '28862' };

/** The content platform names Spanish otherwise than the services do. */
const getFormId = (type: FeedbackType, language: string): string =>
  (getLocaleRoot(language) === 'es' ? spanishForms : englishForms)[type];

/** What the service answers when it runs already. */
const alreadyStarted = /10030|10032/;

let isStarted = false;
let starting: Promise<void> | undefined;

async function start(): Promise<void> {
  try {
    await feedback?.start(settings.feedback.apiToken);
    isStarted = true;
    console.info('Medallia SDK initialized successfully');
  } catch (failure) {
    isStarted = failure instanceof Error && alreadyStarted.test(failure.message);
    if (isStarted) console.info('Medallia SDK was already initialized');
    else console.error('Medallia SDK initialization failed:', failure);
  }
}

/** Once in a run of the app, whatever comes of it. */
export function startMedallia(): void {
  if (feedback) starting ??= start();
}

async function showForm(type: FeedbackType, language: string, parameters?: Record<string, string>): Promise<void> {
  if (!feedback) return console.warn('Medallia SDK not available.');
  if (!isStarted) return console.warn('Medallia SDK not yet initialized.');
  try {
    if (parameters) feedback.setParameters(parameters);
    await feedback.showForm(getFormId(type, language));
  } catch (failure) {
    console.error('Medallia showForm failed:', failure);
  }
}

export const showMedalliaForm = (type: FeedbackType, language: string = SupportedLanguages.EN_US): void =>
  void showForm(type, language);

export interface PastStayFeedback {
  brandId: string;
  propertyCode: string;
  confirmationNumber: string;
  itineraryNumber: string;
  propertyName?: string;
  gnr?: string;
  pmsConfirmationNumber?: string;
}

/** Asks how a stay was; the answers are filed under that stay. */
export function showMedalliaPastStayFeedback(
  { brandId, propertyCode, confirmationNumber, itineraryNumber, ...more }: PastStayFeedback,
  language: string = SupportedLanguages.EN_US,
): void {
  const { propertyName, gnr, pmsConfirmationNumber } = more;
  void showForm(FeedbackType.PostStay, language, {
    brandId,
    propertyCode,
    confirmationNumber,
    itineraryNumber,
    ...(propertyName && { propertyName }),
    ...(gnr && { gnr }),
    ...(pmsConfirmationNumber && { pmsConfirmationNumber }),
  });
}
