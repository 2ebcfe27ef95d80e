/*
 * Gives the footer's button its fixed test id, set after the spread so that passed props can't
 * replace it.
 */
import { TEST_IDS } from '@/components/testIds';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';

interface PropertyFooterButtonProps {
  label: string;
  onPress: () => void;
  disabled: boolean;
}

export const PropertyFooterButton = (props: PropertyFooterButtonProps) => (
  <ZANDButton {...props} testID={TEST_IDS.sticky_footer_action_button} />
);
