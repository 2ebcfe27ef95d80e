/*
 * Shows the wallet's web page and covers it with a spinner until its first message arrives.
 * WalletBox counts attempts, and WalletAttempt holds the state of one: it moves from loading to
 * slow to failed on timers, or to shown once the page speaks. A failure, or the news that there is
 * no wallet, replaces the page with a message whose retry starts a new attempt.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { WalletMessage } from '@/booking/payment/walletMessages';
import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { TroubleMessage } from '@/components/NoConnection/TroubleMessage';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { useLiveRegion } from '@/navigation/useLiveRegion';
import { WalletPage } from '@/screens/booking/shared/payment/WalletPage';

/** The page's own script gives up sooner when the page is there but its wallet isn't. */
const SLOW_MS = 6000;
/**
 * Counted from the start of the attempt, not from the slow notice.
 */
const FAILED_MS = 30_000;

interface WalletBoxProps {
  /** Nothing while it isn't known yet. */
  address: string | undefined;
  /** It never will be. */
  hasNoWallet: boolean;
  script: string;
  onMessage: (message: WalletMessage) => void;
  onRetry: () => void;
}

type WalletState = 'loading' | 'slow' | 'shown' | 'failed';

/** The wallet's page from the first moment to the typed card, with a word on whatever keeps it away. */
export function WalletBox({ onRetry, ...props }: WalletBoxProps) {
  const [attempt, setAttempt] = useState(0);
  // The new key remounts WalletAttempt, which resets its state, its timers and the address it
  // holds. Without it a failed attempt would stay failed, since nothing inside leads reliably back
  // to loading.
  const retry = () => {
    onRetry();
    setAttempt(attempt + 1);
  };
  return <WalletAttempt key={attempt} {...props} onRetry={retry} />;
}

function WalletAttempt({ address: latest, hasNoWallet, script, onMessage, onRetry }: WalletBoxProps) {
  const { t } = useLocale();
  // A later address would load the page anew, and with it would go the card that the guest is typing.
  const [address, setAddress] = useState(latest);
  // Setting state during render is allowed here because the condition turns false at once: the
  // first known address is taken, and later ones are ignored.
  if (!address && latest) setAddress(latest);
  const [state, setState] = useState<WalletState>('loading');
  // A missing address counts as waiting too, so the timers also run while the address is still
  // being fetched.
  const isWaiting = !hasNoWallet && (state === 'loading' || state === 'slow');
  const words = isWaiting && t(`paymentMethod.wallet.${state}`);
  const region = useLiveRegion(words);

  useEffect(() => {
    if (!isWaiting) return undefined;
    // Each state sets its own timer: 6 seconds to slow, then 30 − 6 = 24 more to failed. The
    // cleanup stops the timer as soon as a message arrives or the box is unmounted.
    const timer = setTimeout(
      () => setState(state === 'loading' ? 'slow' : 'failed'),
      state === 'loading' ? SLOW_MS : FAILED_MS - SLOW_MS,
    );
    return () => clearTimeout(timer);
  }, [isWaiting, state]);

  const handleMessage = (message: WalletMessage | undefined) => {
    // Without a recognised message the state stays as it is, so the spinner isn't lifted by it.
    if (!message) return;
    // Any message except an error proves that the page works. Errors are passed on to the parent
    // as well.
    setState(message.type === 'error' ? 'failed' : 'shown');
    onMessage(message);
  };

  if (state === 'failed' || hasNoWallet) {
    return (
      <View style={styles.box}>
        <TroubleMessage
          description={t('paymentMethod.wallet.failed')}
          remedy={{ label: t('common.retry'), onPress: onRetry }}
          title={t('paymentMethod.wallet.failedTitle')}
        />
      </View>
    );
  }
  // The page is mounted beneath the cover while waiting, because it has to load and run its script
  // before it can send the message that removes the cover.
  return (
    <View style={styles.box}>
      {address && (
        <WalletPage
          address={address}
          isUnseen={isWaiting}
          onFailure={() => setState('failed')}
          onMessage={handleMessage}
          script={script}
        />
      )}
      {isWaiting && (
        <View {...region} style={[StyleSheet.absoluteFill, styles.waiting]}>
          <LoadingSpinner variant="light" />
          <ZANDText style={styles.text}>{words}</ZANDText>
        </View>
      )}
    </View>
  );
}

const { cornerRadius, color, spacing, typography } = theme;

const styles = StyleSheet.create({
  box: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    height: 440,
    overflow: 'hidden',
  },
  waiting: {
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    gap: spacing.base,
    justifyContent: 'center',
    padding: spacing.xl,
  },
  text: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.base, textAlign: 'center' },
});
