import { getLocalCompanyAddress } from '@/platform/localCompany/getLocalCompanyAddress';

import type { Feedback } from '../types';
import { showPage } from './showPage';

let about: Record<string, string> = {};

/** The local hotel company as the feedback-survey service: its forms are pages. */
export const companyFeedback: Feedback = {
  start: async () => undefined,
  setParameters: (parameters) => {
    about = parameters;
  },
  async showForm(formId) {
    const address = `${getLocalCompanyAddress()}/surveys/${formId}?${new URLSearchParams(about).toString()}`;
    about = {};
    const answer = await fetch(address);
    if (!answer.ok) throw new Error(`The survey service answered ${answer.status}`);
    await showPage(address);
  },
};
