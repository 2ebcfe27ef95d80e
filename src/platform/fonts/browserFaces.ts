import n100 from '../../../assets/fonts/Montserrat_100Thin.woff2';
import i100 from '../../../assets/fonts/Montserrat_100Thin_Italic.woff2';
import n200 from '../../../assets/fonts/Montserrat_200ExtraLight.woff2';
import i200 from '../../../assets/fonts/Montserrat_200ExtraLight_Italic.woff2';
import n300 from '../../../assets/fonts/Montserrat_300Light.woff2';
import i300 from '../../../assets/fonts/Montserrat_300Light_Italic.woff2';
import n400 from '../../../assets/fonts/Montserrat_400Regular.woff2';
import i400 from '../../../assets/fonts/Montserrat_400Regular_Italic.woff2';
import n500 from '../../../assets/fonts/Montserrat_500Medium.woff2';
import i500 from '../../../assets/fonts/Montserrat_500Medium_Italic.woff2';
import n600 from '../../../assets/fonts/Montserrat_600SemiBold.woff2';
import i600 from '../../../assets/fonts/Montserrat_600SemiBold_Italic.woff2';
import n700 from '../../../assets/fonts/Montserrat_700Bold.woff2';
import i700 from '../../../assets/fonts/Montserrat_700Bold_Italic.woff2';
import n800 from '../../../assets/fonts/Montserrat_800ExtraBold.woff2';
import i800 from '../../../assets/fonts/Montserrat_800ExtraBold_Italic.woff2';
import n900 from '../../../assets/fonts/Montserrat_900Black.woff2';
import i900 from '../../../assets/fonts/Montserrat_900Black_Italic.woff2';

/** The eighteen faces of the app's typeface. */
export const faces = [
  { weight: '100', style: 'normal', address: n100 },
  { weight: '100', style: 'italic', address: i100 },
  { weight: '200', style: 'normal', address: n200 },
  { weight: '200', style: 'italic', address: i200 },
  { weight: '300', style: 'normal', address: n300 },
  { weight: '300', style: 'italic', address: i300 },
  { weight: '400', style: 'normal', address: n400 },
  { weight: '400', style: 'italic', address: i400 },
  { weight: '500', style: 'normal', address: n500 },
  { weight: '500', style: 'italic', address: i500 },
  { weight: '600', style: 'normal', address: n600 },
  { weight: '600', style: 'italic', address: i600 },
  { weight: '700', style: 'normal', address: n700 },
  { weight: '700', style: 'italic', address: i700 },
  { weight: '800', style: 'normal', address: n800 },
  { weight: '800', style: 'italic', address: i800 },
  { weight: '900', style: 'normal', address: n900 },
  { weight: '900', style: 'italic', address: i900 },
];
