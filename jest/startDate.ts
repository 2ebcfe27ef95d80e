import { moveDate } from '../e2e/moveDate';

/** `jest.config.js` says when each test file begins. From then on time passes as ever. */
moveDate(new Date(process.env.TESTS_BEGIN!).getTime() - Date.now());
