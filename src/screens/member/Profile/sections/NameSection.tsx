import { StyleSheet } from 'react-native';

import type { MemberProfile } from '@/auth/member/memberProfile';
import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { theme } from '@/components/theme/theme';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

import { FormSection } from '../../shared/FormSection';
import { ProfileIds } from '../ProfileIds';

const TEXTS = 'profile.personalInformation.name';

interface NameSectionProps {
  member: MemberProfile;
  onChangePress: () => void;
}

/** Only member services change a name: the link says how. */
export function NameSection({ member, onChangePress }: NameSectionProps) {
  const { t } = useLocale();
  return (
    <FormSection title={t(`${TEXTS}.label`)}>
      <ZANDTextInput
        placeholder={t(`${TEXTS}.placeholder`)}
        readOnly
        testID={ProfileIds.nameInput}
        uiState="Locked"
        value={`${member.firstName ?? ''} ${member.lastName ?? ''}`.trim()}
      />
      <ZANDTextLink
        containerStyle={styles.link}
        label={t(`${TEXTS}.changeName`)}
        onPress={onChangePress}
        testID={ProfileIds.changeNameLink}
        textColor={theme.color.foreground.brand.primary}
      />
    </FormSection>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginVertical: -theme.spacing.sm, minHeight: theme.spacing['5xl'] },
});
