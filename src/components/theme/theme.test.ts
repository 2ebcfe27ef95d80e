import { extras } from './extras';
import { semanticTheme } from './semanticTheme';
import { FontWeights, generateFontStyles, theme } from './theme';

test('the additions lose no token of the base', () => {
  expect(theme).toMatchObject({ ...semanticTheme, brand: extras.brand, spacing: extras.spacing });
  expect(theme.color).toMatchObject(semanticTheme.color);
  expect(theme.color.container.brand.inverted30).toBe('#93e1ff4D');
  expect(theme.brand.zr.memberLevelsSecondary.gold).toBe('#e0a400');
  expect(theme.color.foreground.memberSecondary.gold).toBe('#c4892a');
});

test('a font style selects one face', () => {
  expect(theme.typography.fonts.bold.italic).toEqual({
    fontFamily: 'Montserrat',
    fontWeight: '700',
    fontStyle: 'italic',
  });
  expect(generateFontStyles()).toEqual({ fontFamily: 'Montserrat', fontWeight: '400', fontStyle: 'normal' });
  expect(generateFontStyles('Montserrat', FontWeights.BOLD, '')).toEqual({
    fontFamily: 'Montserrat',
    fontWeight: '700',
  });
});
