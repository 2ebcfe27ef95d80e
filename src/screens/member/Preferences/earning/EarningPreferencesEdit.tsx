/*
 * The sheet for choosing between points and a partner's miles. Choosing miles reveals the fields
 * for the partner and the membership number, and both must be filled before apply opens up. The
 * caller owns the choices and the saving; this component passes changes on through choose.
 */
import { StyleSheet } from 'react-native';

import type { DropdownOption } from '@/components/forms/dropdown/types';
import { RadioRow } from '@/components/forms/choice/RadioRow';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { announce } from '@/platform/screenReader/announce';

import { EditPreferenceModal } from '../EditPreferenceModal';
import { PreferenceGroup } from '../PreferenceGroup';
import { PreferencesIds } from '../PreferencesIds';
import type { SheetChoices } from '../useSheetChoices';
import type { EarningChoices } from './earningChoices';
import { PartnerFields } from './PartnerFields';

interface EarningPreferencesEditProps extends SheetChoices<EarningChoices> {
  /**
   * The partners on offer, each with its code as the value.
   */
  airlineOptions: readonly DropdownOption[];
}

const TEXTS = 'preferences.earning';
/**
 * Stands for the points option and for Clear all. It empties the partner fields too, so going to
 * points and back to miles starts with blank fields.
 */
const points: EarningChoices = { earningType: 'points', airlineCode: '', membershipNumber: '' };

export function EarningPreferencesEdit(props: EarningPreferencesEditProps) {
  const { sheetRef, choices, choose, hasChanges, onApply, airlineOptions } = props;
  const { t } = useLocale();
  const earnsMiles = choices.earningType === 'miles';
  // Points need nothing more. Miles with an airline but a number of "  " are incomplete, as blanks
  // don't count. The trimming serves this check alone and leaves the typed text as it is.
  const isComplete = !earnsMiles || (choices.airlineCode !== '' && choices.membershipNumber.trim() !== '');
  const pointsLabel = t(`${TEXTS}.edit.zandoroRewardsPoints`);
  const milesLabel = t(`${TEXTS}.edit.airlineMiles`);

  // Speaks the chosen label as well, because the panel's fields come and go with the choice. Clear
  // all goes to choose directly and is not announced here.
  const select = (chosen: Partial<EarningChoices>, label: string) => {
    choose(chosen);
    announce(label);
  };

  return (
    <EditPreferenceModal
      height="65%"
      isApplyDisabled={!hasChanges || !isComplete}
      onApply={onApply}
      onClearAll={() => choose(points)}
      ref={sheetRef}
      title={t(`${TEXTS}.title`)}
    >
      <PreferenceGroup title={t(`${TEXTS}.edit.pointsType.title`)}>
        <RadioRow
          isSelected={!earnsMiles}
          label={pointsLabel}
          onSelect={() => select(points, pointsLabel)}
          radioTestID={PreferencesIds.earningTypePointsRadio}
          testID={PreferencesIds.earningTypePointsOption}
        />
        <RadioRow
          isSelected={earnsMiles}
          label={milesLabel}
          onSelect={() => select({ earningType: 'miles' }, milesLabel)}
          radioTestID={PreferencesIds.earningTypeMilesRadio}
          testID={PreferencesIds.earningTypeMilesOption}
        />
        {earnsMiles && (
          <>
            <PartnerFields choices={choices} choose={choose} options={airlineOptions} />
            <ZANDText style={styles.note}>{t(`${TEXTS}.edit.note`)}</ZANDText>
          </>
        )}
      </PreferenceGroup>
    </EditPreferenceModal>
  );
}

const { color, spacing, typography } = theme;

/**
 * The note's line height is borrowed from the spacing scale, so a change to that scale moves this
 * text too.
 */
const styles = StyleSheet.create({
  note: { color: color.foreground.default.tertiary, fontSize: typography.fontSizes.md, lineHeight: spacing.lg },
});
