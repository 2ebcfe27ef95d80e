/** How far the guest has come with a stay. */
export type StayHubPhase =
  | 'PRE_STAY_LOCKED'
  | 'CHECK_IN_AVAILABLE'
  | 'CHECKED_IN'
  | 'DIGITAL_KEY_INACTIVE'
  | 'DIGITAL_KEY_ACTIVE'
  | 'CHECKOUT'
  | 'CHECKOUT_COMPLETE';

/** The looks of the hub's big button. */
export type HubButtonPresetKey =
  | 'LOCKED'
  | 'CHECK_IN_NOW'
  | 'CHECKED_IN'
  | 'DIGITAL_KEY_INACTIVE'
  | 'DIGITAL_KEY_ACTIVE';

export interface StayHubPhaseState {
  phase: StayHubPhase;
  /** Without one the hub shows no button. */
  presetKey: HubButtonPresetKey | null;
  /** The guest-messaging vendor has yet to answer. Without a vendor, or after its failure, that is for good. */
  loading: boolean;
  /** An answer is on its way: what depends on it keeps its place. */
  isAsking: boolean;
  /** The vendor's name for the check-out of this stay. */
  checkOutSlug: string | null;
  /** What the hotel offers this guest through the vendor. */
  hasDigitalKey: boolean;
  hasTipping: boolean;
  hasChat: boolean;
  /** The vendor knows both the hotel and the reservation. */
  hasCanary: boolean;
}
