import type { createCompany } from '../mock-server/app';
import type { Trouble } from '../mock-server/trouble';

type Company = ReturnType<typeof createCompany>;

/** Lets requests to a path fail, as often as told or until `endTrouble`. */
export const makeTrouble = (company: Company, trouble: Trouble) =>
  company.request('/mock/trouble', { method: 'POST', body: JSON.stringify(trouble) });

export const endTrouble = (company: Company) => company.request('/mock/trouble', { method: 'DELETE' });
