import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { State } from '../State';

const { fonts, fontSizes } = theme.typography;

export function Texts() {
  return (
    <>
      <State name="Weights">
        {Object.entries(fonts).map(([weight, { normal, italic }]) => (
          <ZANDText key={weight} style={[normal, { fontSize: fontSizes.lg }]}>
            {weight} <ZANDText style={[italic, { fontSize: fontSizes.lg }]}>Übernachtung für 1.234 €</ZANDText>
          </ZANDText>
        ))}
      </State>
      <State name="Highlighted search term">
        <ZANDText highlightStyle={{ color: theme.brand.zan.brand1 }} highlightText="san">
          San Mirela, Santelia Beach
        </ZANDText>
      </State>
      <State name="A token of a signed-out guest">
        <ZANDText>{'Welcome${firstName}, your level is ${unknown}'}</ZANDText>
      </State>
      <State name="Two lines at most">
        <ZANDText numberOfLines={2}>
          A long text that does not fit in the space it is given is cut after its second line, with three dots to say
          that there is more of it to be read somewhere else, such as on the next screen of the app.
        </ZANDText>
      </State>
    </>
  );
}
