import { RadioRow } from '@/components/forms/choice/RadioRow';
import type { SearchFiltersContent } from '@/content/types';
import { useLocale } from '@/content/useLocale';

import { CheckboxOption } from '../CheckboxOption';
import { EditPreferenceModal } from '../EditPreferenceModal';
import { PreferenceGroup } from '../PreferenceGroup';
import type { SheetChoices } from '../useSheetChoices';
import type { SearchWishes } from './useSearchResultPreferences';

const TEXTS = 'preferences.searchResults';
const sortOrders = ['noPreference', 'priceLowToHigh', 'priceHighToLow', 'distance', 'quality'];
const nothing: SearchWishes = { sortOrder: 'noPreference', amenities: [], brand: '' };

const toggle = (values: readonly string[], value: string): string[] =>
  values.includes(value) ? values.filter((other) => other !== value) : [...values, value];

interface EditSearchResultPreferencesModalProps extends SheetChoices<SearchWishes> {
  content?: SearchFiltersContent;
}

export function EditSearchResultPreferencesModal(props: EditSearchResultPreferencesModalProps) {
  const { sheetRef, choices, choose, hasChanges, onApply, content } = props;
  const { t } = useLocale();
  const noBrand = { value: '', name: t(`${TEXTS}.edit.brands.noPreference`) };
  return (
    <EditPreferenceModal
      isApplyDisabled={!hasChanges}
      onApply={onApply}
      onClearAll={() => choose(nothing)}
      ref={sheetRef}
      title={t(`${TEXTS}.title`)}
    >
      <PreferenceGroup title={t(`${TEXTS}.edit.sortOrder.title`)}>
        {sortOrders.map((sortOrder) => (
          <RadioRow
            isSelected={sortOrder === choices.sortOrder}
            key={sortOrder}
            label={t(`${TEXTS}.edit.sortOrder.${sortOrder}`)}
            onSelect={() => choose({ sortOrder })}
            radioTestID={`sort-order-${sortOrder}-radio`}
            testID={`sort-order-${sortOrder}`}
          />
        ))}
      </PreferenceGroup>
      {content && (
        <>
          <PreferenceGroup title={t(`${TEXTS}.edit.amenities.title`)}>
            {content.amenities.map(({ value, name }) => (
              <CheckboxOption
                isSelected={choices.amenities.includes(value)}
                key={value}
                label={name}
                onPress={() => choose({ amenities: toggle(choices.amenities, value) })}
                testID={`amenity-${value}`}
              />
            ))}
          </PreferenceGroup>
          <PreferenceGroup title={t(`${TEXTS}.edit.brands.title`)}>
            {[noBrand, ...content['hotel-brands']].map(({ value, name }) => (
              <RadioRow
                isSelected={value === choices.brand}
                key={value}
                label={name}
                onSelect={() => choose({ brand: value })}
                testID={`brand-${value || 'none'}`}
              />
            ))}
          </PreferenceGroup>
        </>
      )}
    </EditPreferenceModal>
  );
}
