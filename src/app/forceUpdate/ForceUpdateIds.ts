export const ForceUpdateWarningModalIds = {
  forceUpdateWarningModal: 'force-update-warning-modal',
  forceUpdateWarningModalCard: 'force-update-warning-modal-card',
  forceUpdateWarningCta: 'force-update-warning-cta',
  forceUpdateRemindLater: 'force-update-remind-later',
} as const;

export const ForceUpdateHardBlockModalIds = {
  forceUpdateHardBlockModal: 'force-update-hard-block-modal',
  forceUpdateHardBlockCta: 'force-update-hard-block-cta',
} as const;
