import { LaunchArguments } from 'react-native-launch-arguments';

export type LaunchArgumentValues = Record<string, string | boolean | undefined>;

/** What the app was started with. Throws where the platform can't tell. */
export const getLaunchArguments = (): LaunchArgumentValues => LaunchArguments.value();
