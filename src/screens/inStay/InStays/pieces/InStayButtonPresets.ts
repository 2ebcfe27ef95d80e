import type { IconKey } from '@/components/icons/iconList';

import type { HubButtonPresetKey } from '../phase/types';

interface InStayButtonPreset {
  icon: IconKey;
  titleKey: string;
  subtitleKey: string | null;
  isTappable: boolean;
  /** For what the guest can do now. */
  showDoubleRings: boolean;
}

const TEXTS = 'stays.inStays.featureHub';

export const InStayButtonPresets: Record<HubButtonPresetKey, InStayButtonPreset> = {
  LOCKED: {
    icon: 'lockOutline',
    titleKey: `${TEXTS}.mobileCheckIn`,
    subtitleKey: `${TEXTS}.availableDate`,
    isTappable: true,
    showDoubleRings: false,
  },
  CHECK_IN_NOW: {
    icon: 'mobileCheckIn',
    titleKey: `${TEXTS}.checkInNow`,
    subtitleKey: null,
    isTappable: true,
    showDoubleRings: true,
  },
  CHECKED_IN: {
    icon: 'checkmarkCircleFilled',
    titleKey: `${TEXTS}.checkedIn`,
    subtitleKey: `${TEXTS}.confirmAtDesk`,
    isTappable: true,
    showDoubleRings: false,
  },
  DIGITAL_KEY_INACTIVE: {
    icon: 'digitalKey',
    titleKey: `${TEXTS}.digitalKey`,
    subtitleKey: `${TEXTS}.activateRoomKey`,
    isTappable: true,
    showDoubleRings: true,
  },
  DIGITAL_KEY_ACTIVE: {
    icon: 'digitalKey',
    titleKey: `${TEXTS}.digitalKey`,
    subtitleKey: `${TEXTS}.useRoomKey`,
    isTappable: true,
    showDoubleRings: true,
  },
};
