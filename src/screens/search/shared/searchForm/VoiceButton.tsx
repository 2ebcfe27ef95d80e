/*
 * Draws a microphone button where speech can be recognized, and nothing elsewhere. It does not
 * listen itself: a press only calls `onPress`.
 */
import { BookIds } from '@/booking/criteria/BookIds';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';
import { canRecognizeSpeech } from '@/platform/speech/speech';

interface VoiceButtonProps {
  onPress: () => void;
  /**
   * Falls back to `whereToVoice`, so a second button on the same screen needs an id of its own.
   */
  testID?: string;
}

export function VoiceButton({ onPress, testID = BookIds.whereToVoice }: VoiceButtonProps) {
  const { t } = useLocale();
  // Stands after `useLocale`, so that the same hooks run whether or not the button is drawn.
  if (!canRecognizeSpeech()) return null;
  return (
    <ZANDButton
      accessibilityLabel={t('book.search.useVoice')}
      onPress={onPress}
      style={style}
      testID={testID}
      variant="icon"
    >
      <ZANDIcons height={22} icon="microphone" width={13} />
    </ZANDButton>
  );
}

/** As high as the field; the margin gives back the space that only a finger needs. */
const style = {
  alignItems: 'center',
  height: theme.spacing['4xl'],
  justifyContent: 'center',
  margin: -theme.spacing.md,
  width: theme.spacing['4xl'],
} as const;
