import { isBrowser } from '@/platform/appInfo/appInfo';
import { isFlavor } from '@/services/environments/flavor';

import { OuterErrorBoundary } from './errors/OuterErrorBoundary';
import { RootComponent } from './RootComponent';
import { WrongFlavor } from './WrongFlavor';

const canRunHere = !isBrowser || isFlavor('mock');

export function Root() {
  return <OuterErrorBoundary>{canRunHere ? <RootComponent /> : <WrongFlavor />}</OuterErrorBoundary>;
}
