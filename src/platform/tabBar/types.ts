import type { ComponentType, ReactElement } from 'react';

/** A bundled picture, or one at an address. */
export type TabIcon = number | { uri: string };

export interface TabDefinition {
  /** The name of the tab's route. */
  name: string;
  component: ComponentType;
  label: string;
  getIcon: (isFocused: boolean) => TabIcon;
  /** For a browser that can't load the other. */
  getSpareIcon: (isFocused: boolean) => TabIcon;
  testID: string;
}

export interface TabBarProps {
  tabs: TabDefinition[];
  backgroundColor: string;
  selectedColor: string;
  color: string;
  labelStyle: {
    fontFamily: string;
    fontSize: number;
    fontWeight: '100' | '200' | '300' | '400' | '500' | '600' | '700' | '800' | '900';
  };
  /** Called with the tab's route, before it shows; also for the tab that shows already. */
  onTabPress: (name: string) => void;
  /** Wraps every tab's screen, for example to show something while its code loads. */
  screenLayout: (props: { children: ReactElement }) => ReactElement;
}
