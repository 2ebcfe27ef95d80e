import { configure } from '@testing-library/react-native';

// A screen that loads when it is opened is compiled then, in a first run on a busy machine.
configure({ asyncUtilTimeout: 30_000 });

if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
