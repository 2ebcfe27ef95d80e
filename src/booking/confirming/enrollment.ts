interface Booker {
  isSignedIn: boolean;
  /** Missing while the guest has not touched that field. */
  country?: string;
  /** What the guest chose, once there was a choice. */
  choice?: boolean;
  isAutoEnrolling?: boolean;
  /** Stays at the brand's hotels earn points. */
  isParticipant: boolean;
  isInstantHold?: boolean;
}

/**
 * Whether a guest is asked to join the programme while booking, whether they must, and whether the booking makes them a
 * member.
 */
export function getEnrollment({ country = 'US', isAutoEnrolling = false, ...booker }: Booker) {
  const isFromUS = country === 'US';
  const isShown = !booker.isSignedIn && !booker.isInstantHold && booker.isParticipant && !(isFromUS && isAutoEnrolling);
  const isChecked = booker.choice ?? (isFromUS && !isAutoEnrolling && booker.isParticipant);
  const isEnrolling = isAutoEnrolling || (isShown && isChecked);
  return { isShown, isChecked, isRequired: isShown && isAutoEnrolling, isEnrolling };
}
