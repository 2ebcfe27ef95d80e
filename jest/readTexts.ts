import { screen } from '@testing-library/react-native';

/** Every text that is shown, in its order. */
export const readTexts = (): string[] =>
  screen.queryAllByText(/./).map(({ children }) => children.filter((child) => typeof child === 'string').join(''));
