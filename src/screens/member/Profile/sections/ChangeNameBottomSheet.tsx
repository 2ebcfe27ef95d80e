import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { ProfileIds } from '../ProfileIds';
import { ProfileSheet } from '../ProfileSheet';

const requirements = [
  ['memberNumber', ProfileIds.changeNameRequirement1],
  ['currentName', ProfileIds.changeNameRequirement2],
  ['newName', ProfileIds.changeNameRequirement3],
  ['documentation', ProfileIds.changeNameRequirement4],
] as const;

/** Where to ask for another name on the account, and what to send along. */
export function ChangeNameBottomSheet({ ref }: { ref: RefObject<BottomSheetModal | null> }) {
  const { t } = useLocale();
  const closeButton = {
    label: t('common.close'),
    onPress: () => ref.current?.dismiss(),
    testID: ProfileIds.changeNameCloseButton,
  };
  return (
    <ProfileSheet
      closeButton={closeButton}
      height="75%"
      ref={ref}
      title={t('changeName.title')}
      titleTestID={ProfileIds.changeNameTitle}
    >
      <ZANDText style={styles.text} testID={ProfileIds.changeNameSubtitle}>
        {t('changeName.subtitle')}
      </ZANDText>
      <ZANDText style={[styles.text, styles.bold]} testID={ProfileIds.changeNameServiceTitle}>
        {t('changeName.serviceTitle')}
      </ZANDText>
      <View>
        <ZANDText style={styles.label} testID={ProfileIds.changeNameFaxLabel}>
          {t('changeName.fax.label')}
        </ZANDText>
        <ZANDText selectable style={styles.text} testID={ProfileIds.changeNameFax}>
          {t('changeName.fax.value')}
        </ZANDText>
      </View>
      <View>
        <ZANDText style={styles.label} testID={ProfileIds.changeNameMailLabel}>
          {t('changeName.mail.label')}
        </ZANDText>
        <ZANDText selectable style={styles.text} testID={ProfileIds.changeNameMail}>
          {t('changeName.mail.value')}
        </ZANDText>
      </View>
      <View style={styles.requirements}>
        {requirements.map(([name, testID]) => (
          <ZANDText key={name} style={styles.text} testID={testID}>
            {t(`changeName.requirements.${name}`)}
          </ZANDText>
        ))}
      </View>
    </ProfileSheet>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  text: { color: color.foreground.default.secondary, ...typography.text.body },
  bold: typography.fonts.semiBold.normal,
  label: { color: color.foreground.default.tertiary, fontSize: typography.fontSizes.md, lineHeight: spacing.lg },
  requirements: { gap: spacing.sm },
});
