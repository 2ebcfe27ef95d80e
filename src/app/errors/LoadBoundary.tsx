import { onlineManager } from '@tanstack/react-query';
import { Component, type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { NoConnection } from '@/components/NoConnection/NoConnection';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

/** Browsers load a screen's code when it is first opened. The bundler names a failure to do so. */
const isLoadFailure = (error: Error): boolean => error.name === 'AsyncRequireError';

interface State {
  error: Error | null;
}

/** Replaces a screen whose code couldn't be loaded. All other failures go on to the boundary above. */
export class LoadBoundary extends Component<{ children: ReactNode }, State> {
  override state: State = { error: null };

  static getDerivedStateFromError = (error: Error): State => ({ error });

  private retry = () => this.setState({ error: null });

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    if (!isLoadFailure(error)) throw error;
    return <UnloadedScreen onRetry={this.retry} />;
  }
}

function UnloadedScreen({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocale();
  const goBack = useGoBack();
  useEffect(() => onlineManager.subscribe((isOnline) => isOnline && onRetry()), [onRetry]);
  return (
    <View style={styles.screen}>
      <NoConnection onRetry={onRetry} wayOut={{ label: t('common.back'), onPress: goBack }} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 } });
