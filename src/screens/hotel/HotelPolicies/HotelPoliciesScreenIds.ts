export const HotelPoliciesScreenIds = {
  container: 'hotel-policies-screen-container',
  checkInOutSection: 'hotel-policies-check-in-out-section',
  childrenStayFreeSection: 'hotel-policies-children-stay-free-section',
  petPolicySection: 'hotel-policies-pet-policy-section',
  smokingPolicySection: 'hotel-policies-smoking-policy-section',
  generalInformationSection: 'hotel-policies-general-information-section',
  cancellationPolicySection: 'hotel-policies-cancellation-policy-section',
} as const;
