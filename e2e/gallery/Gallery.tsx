/*
 * Draws the gallery page: the listed sections under their headings, inside the providers the
 * components need. The address decides the language and whether all sections are shown or one.
 * Drawing waits twice: first the whole tree for the fonts, then the sections alone for the API
 * clients. The portals for toasts and tooltips stand outside the second wait, so they are in place
 * before a section can use them.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { useApiClients } from '@/app/startup/useApiClients';
import { theme } from '@/components/theme/theme';
import { ToastPortal } from '@/components/toast/ToastPortal';
import { TooltipPortal } from '@/components/tooltip/TooltipPortal';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ContentProvider } from '@/content/ContentProvider';
import { loadFonts } from '@/platform/fonts/loadFonts';
import { queryClient } from '@/store/queryClient';
import { setLanguage } from '@/store/slices/appSlice';
import { ToastScope } from '@/store/slices/toastSlice';
import { store } from '@/store/store';

import { sections } from './sections';

/**
 * Started once, outside the component: `use` needs the same promise at each render, and one made
 * during rendering would be new each time and suspend again.
 */
const fonts = loadFonts();
/**
 * Names are compared exactly, capitals included: `?section=Buttons` finds its section,
 * `?section=buttons` leaves the page empty.
 */
const query = new URLSearchParams(window.location.search);
/** `?section=Buttons` shows one section alone. */
const wanted = query.get('section');
// Set while the module loads, so that the first render already has the right language. Only a
// missing parameter falls back to en-us; other values are passed on unchecked.
store.dispatch(setLanguage(query.get('language') ?? 'en-us'));

/** Every component in every state, for tests and developers. It has a bundle of its own: see README.md. */
export function Gallery() {
  // Suspends until the fonts are there, so no text is drawn or measured in a substitute font.
  use(fonts);
  return (
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Provider store={store}>
          <QueryClientProvider client={queryClient}>
            <ContentProvider>
              <BottomSheetModalProvider>
                <WithApiClients>
                  <ScrollView contentContainerStyle={styles.page} role="main" testID="gallery">
                    {sections
                      .filter(({ name }) => !wanted || name === wanted)
                      .map(({ name, Section }) => (
                        <View key={name} style={styles.section}>
                          <ZANDText aria-level={1} role="heading" style={styles.heading}>
                            {name}
                          </ZANDText>
                          <Section />
                        </View>
                      ))}
                  </ScrollView>
                </WithApiClients>
              </BottomSheetModalProvider>
              <ToastPortal />
              <ToastPortal scope={ToastScope.BOTTOM_SHEET} />
              <TooltipPortal />
            </ContentProvider>
          </QueryClientProvider>
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

/** What is shown asks the local company at once, so it waits until requests can be sent as the app sends them. */
const WithApiClients = ({ children }: { children: ReactNode }) => useApiClients() && children;

const styles = StyleSheet.create({
  fill: { backgroundColor: theme.color.background.default.lightest, flex: 1 },
  page: {
    backgroundColor: theme.color.background.default.subtle,
    gap: theme.spacing['2xl'],
    padding: theme.spacing.base,
  },
  section: { gap: theme.spacing.base },
  heading: {
    ...theme.typography.fonts.bold.normal,
    color: theme.brand.zan.brand1,
    fontSize: theme.typography.fontSizes.xxl,
  },
});
