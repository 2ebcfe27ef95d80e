/*
 * Lays out the sheet with the consents, the legal text for text messages and the disclaimer. It
 * keeps no state: the ticks come from choices, and a press goes out through onToggle with the name
 * of the consent. The ref, the handlers for apply, clear and close, and the disabled flag pass
 * through to EditPreferenceModal.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';

import { useRenderHtmlText } from '@/components/htmlText/useRenderHtmlText';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { EditPreferenceModal } from '../EditPreferenceModal';
import { PreferenceGroup } from '../PreferenceGroup';
import { PreferencesIds } from '../PreferencesIds';
import { ConsentOption, consentText } from './ConsentOption';
import type { Consent, Consents } from './consents';

interface MarketingPreferencesEditProps {
  ref: RefObject<BottomSheetModal | null>;
  choices: Consents;
  /** Text messages are offered within the USA only. */
  isSmsOffered: boolean;
  /**
   * True while no tick differs from those the sheet was opened with.
   */
  isApplyDisabled: boolean;
  onToggle: (consent: Consent) => void;
  onApply: () => Promise<void>;
  /**
   * Changes the ticks only; the record stays as it is until the member applies.
   */
  onClearAll: () => void;
  /**
   * Its handler takes a close as final only while the screen has the focus, since a link in the
   * sheet may have put it away for a time.
   */
  onClose: () => void;
}

const TEXTS = 'preferences.marketing.edit.notifications';

/**
 * The ref is an ordinary prop here: it stays in the rest and reaches the modal with the spread.
 */
export function MarketingPreferencesEdit({ choices, isSmsOffered, onToggle, ...sheet }: MarketingPreferencesEditProps) {
  const { t } = useLocale();
  const renderHtmlText = useRenderHtmlText(); // what stands in the sheet itself is outside the navigation
  // Goes through renderHtmlText below, which gets a style of its own for the links in it.
  const legalText = t(`${TEXTS}.subscribeSms.descriptionLegal`);
  return (
    <EditPreferenceModal {...sheet} title={t('preferences.marketing.title')}>
      <PreferenceGroup>
        {isSmsOffered && (
          <ConsentOption
            isChecked={choices.subscribeSms}
            name="subscribeSms"
            onToggle={onToggle}
            testID={PreferencesIds.marketingSubscribeSmsCheckboxOption}
          >
            <ZANDText style={consentText}>
              {renderHtmlText(legalText, consentText, styles.link, 'sms-description-link')}
            </ZANDText>
          </ConsentOption>
        )}
        <ConsentOption
          isChecked={choices.subscribeMarketing}
          name="subscribeMarketing"
          onToggle={onToggle}
          testID={PreferencesIds.marketingSubscribeMarketingCheckboxOption}
        />
        <ConsentOption
          isChecked={choices.subscribeThirdParty}
          name="subscribeThirdParty"
          onToggle={onToggle}
          testID={PreferencesIds.marketingSubscribeThirdPartyCheckboxOption}
        />
        <ZANDText style={consentText}>{t(`${TEXTS}.disclaimer`)}</ZANDText>
      </PreferenceGroup>
    </EditPreferenceModal>
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  link: { ...typography.fonts.semiBold.normal, color: color.foreground.brand.link, textDecorationLine: 'underline' },
});
