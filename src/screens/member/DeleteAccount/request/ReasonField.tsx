import { StyleSheet, View } from 'react-native';

import { FieldBlock } from '@/components/forms/FieldBlock';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { DeleteAccountIds } from '../DeleteAccountIds';
import { Paragraph } from '../Paragraph';

const TEXTS = 'account.deleteAccountScreen';

export function ReasonField() {
  const { t } = useLocale();
  const question = t(`${TEXTS}.reasonLabel`);
  return (
    <View style={styles.section}>
      <Paragraph>{question}</Paragraph>
      <FieldBlock>
        <ZANDForm.Input
          accessibilityLabel={question}
          containerStyle={styles.field}
          hasOutline={false}
          multiline
          name="reason"
          placeholder={t(`${TEXTS}.reasonPlaceholder`)}
          testID={DeleteAccountIds.reasonInput}
        />
      </FieldBlock>
    </View>
  );
}

const { spacing } = theme;
const LINES = 6;

const styles = StyleSheet.create({
  section: { gap: spacing.sm },
  field: { height: LINES * spacing.lg + 2 * spacing.md },
});
