import { type ComponentType, useState } from 'react';
import { Provider } from 'react-redux';

import { useAppStore } from '@/store/hooks';

import { getChosenState } from './chosenState';

/** Hooks in here read what was chosen, not what is searched for. What they write goes to the one store. */
function ChosenStore({ screen: Screen }: { screen: ComponentType }) {
  const store = useAppStore();
  const [chosen] = useState(() => ({ ...store, getState: () => getChosenState(store.getState()) }));
  return (
    <Provider store={chosen}>
      <Screen />
    </Provider>
  );
}

/** For every screen behind the choice of a rate. */
export const behindChoice = (Screen: ComponentType): ComponentType =>
  function ScreenBehindChoice() {
    return <ChosenStore screen={Screen} />;
  };
