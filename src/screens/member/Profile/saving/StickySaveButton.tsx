import { Keyboard } from 'react-native';

import { FormFooter } from '@/components/FormScreen/FormFooter';
import { useLocale } from '@/content/useLocale';

import { ProfileIds } from '../ProfileIds';

interface StickySaveButtonProps {
  onPress: () => void;
  isLoading: boolean;
  isDirty: boolean;
  /** Why the form can't be saved as it is. */
  problem?: string;
}

export function StickySaveButton({ onPress, isLoading, isDirty, problem }: StickySaveButtonProps) {
  const { t } = useLocale();
  const save = () => {
    Keyboard.dismiss();
    onPress();
  };
  return (
    <FormFooter
      disabled={!isDirty || isLoading || problem !== undefined}
      label={t('profile.saveChanges')}
      onPress={save}
      problem={problem}
      testID={ProfileIds.saveButton}
    />
  );
}
