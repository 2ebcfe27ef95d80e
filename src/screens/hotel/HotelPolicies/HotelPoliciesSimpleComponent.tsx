import { ZANDText } from '@/components/ZANDText/ZANDText';

import { PolicySection, policyText } from './PolicySection';

interface HotelPoliciesSimpleComponentProps {
  title: string;
  description: string;
  testID: string;
}

export const HotelPoliciesSimpleComponent = ({ description, ...section }: HotelPoliciesSimpleComponentProps) => (
  <PolicySection {...section}>
    <ZANDText style={policyText}>{description}</ZANDText>
  </PolicySection>
);
