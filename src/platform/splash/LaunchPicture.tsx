import { Image } from 'expo-image';

import logo from '../../../assets/logo/zandoro-logo.png';

/** The logo, just where the system has shown it since the app's icon was pressed. */
export const LaunchPicture = () => <Image contentFit="contain" source={logo} style={{ height: 150, width: 200 }} />;
