import { getMockData } from '@/services/mocks/getMockData';

import { replaceNetwork } from './answerRequests';

/** Answers every request of both clients with its sample document; a request without one fails with status 404. */
export function answerFromDocuments(): void {
  jest.spyOn(console, 'log').mockImplementation();
  replaceNetwork(
    (config) => getMockData(config) ?? { data: undefined, status: 404, statusText: 'Not Found', headers: {}, config },
  );
}
