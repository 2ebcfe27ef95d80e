/** The theme's colours that icons fall back on. */
export const ink = {
  brand: '#002d72',
  highlight: '#0072ce',
  highlightInverted: '#93e1ff',
  primary: '#333333',
  inverted: '#ffffff',
  secondary: '#555555',
  quaternary: '#c5c5c5',
  disabled: '#aaaaaa',
};
