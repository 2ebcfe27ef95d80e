import { screen } from '@testing-library/react-native';

/** Every text that is shown, in its order; on request also those that screen readers pass over. */
export const readTexts = (options?: { includeHiddenElements: boolean }): string[] =>
  screen
    .queryAllByText(/./, options)
    .map(({ children }) => children.filter((child) => typeof child === 'string').join(''));
