import { Portal } from '@gorhom/portal';

import { ApplebeesOffer, type ApplebeesOfferProps } from './ApplebeesOffer';

/** Covers the whole app between the hotel's page and the restaurant's. */
export const ApplebeesInterstitial = ({ visible, ...offer }: ApplebeesOfferProps & { visible: boolean }) =>
  visible ? (
    <Portal hostName="app-overlay">
      <ApplebeesOffer {...offer} />
    </Portal>
  ) : null;
