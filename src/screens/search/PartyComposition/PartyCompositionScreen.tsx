/*
 * Draws the form for rooms, adults, children with their ages, and pets. The values come from the
 * party that usePartyCompositionScreen holds: each control hands its new value to a setter there
 * and is drawn again from the result, until the footer's button calls applyChanges. An age takes a
 * detour: its row opens the sheet, which works on a temporary age that Done confirms and Cancel
 * leaves behind.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { FormFooter } from '@/components/FormScreen/FormFooter';
import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { ZANDSwitch } from '@/components/ZANDSwitch/ZANDSwitch';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { getChildAgeValueText } from './childAges';
import { AgePickerSheet } from './components/AgePickerSheet';
import { ChildAgeRow } from './components/ChildAgeRow';
import { CounterRow } from './components/CounterRow';
import { MaxRoomsLink } from './components/MaxRoomsLink';
import { counterLimits } from '@/booking/criteria/counterLimits';
import { PartyCompositionIds } from './PartyCompositionIds';
import { rowStyles } from './styles';
import { usePartyCompositionScreen } from './usePartyCompositionScreen';

/**
 * A single sheet serves all children, told by activeChildIndex whose age it sets. Null means
 * closed, and the test must be against null, since 0 is the first child. While it is closed its
 * title falls back to that child's. The link for more rooms shows at the limit alone: with a limit
 * of 9, eight rooms don't bring it up.
 */
export function PartyCompositionScreen() {
  const { t } = useLocale();
  // What remains in screen are the setters and applyChanges.
  const { party, agePicker, ...screen } = usePartyCompositionScreen();
  // Indexes count from 0, labels from 1: index 2 gives "Child 3 Age".
  const getChildAgeLabel = (index: number) => t('book.party.composition.childAgeLabel', { count: index + 1 });
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <CounterRow counted="rooms" onChange={screen.setRoomCountState} value={party.rooms} />
          {party.rooms === counterLimits.rooms.maxValue && <MaxRoomsLink rooms={party.rooms} />}
          <ZANDDivider />
          <CounterRow counted="adults" onChange={screen.setAdultCount} value={party.adults} />
          <ZANDDivider />
          <CounterRow counted="children" onChange={screen.setChildrenCount} value={party.children} />
          <ZANDDivider />
          {party.ages.map((age, index) => (
            // oxlint-disable-next-line no-array-index-key -- children are told apart by their number alone
            <View key={index}>
              <ChildAgeRow
                accessibilityHint={t('book.party.composition.selectAgeHint')}
                index={index}
                label={getChildAgeLabel(index)}
                onPress={agePicker.openAgePicker}
                valueText={getChildAgeValueText(age)}
              />
              <ZANDDivider />
            </View>
          ))}
          <View style={rowStyles.row}>
            <ZANDText style={rowStyles.label}>{t('book.party.petsToggle')}</ZANDText>
            <ZANDSwitch
              accessibilityLabel={t('book.party.petsToggle')}
              onValueChange={screen.setBringingPetsState}
              testID={PartyCompositionIds.petsToggle}
              value={party.pets}
            />
          </View>
        </View>
      </ScrollView>
      <FormFooter
        label={t('book.party.applyButton')}
        onPress={screen.applyChanges}
        testID={PartyCompositionIds.applyButton}
      />
      <AgePickerSheet
        onCancel={agePicker.closeAgePicker}
        onDone={agePicker.confirmAgeSelection}
        setTempSelectedAge={agePicker.setTempSelectedAge}
        tempSelectedAge={agePicker.tempSelectedAge}
        title={getChildAgeLabel(agePicker.activeChildIndex ?? 0)}
        visible={agePicker.activeChildIndex !== null}
      />
    </View>
  );
}

const { color, cornerRadius, spacing } = theme;

/**
 * These constants are ready before the first render, so the component above can use them. In
 * content the padding follows the spread and wins over one from formColumn.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle, flex: 1 },
  content: { ...formColumn, padding: spacing.md },
  card: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    paddingHorizontal: spacing.base,
  },
});
