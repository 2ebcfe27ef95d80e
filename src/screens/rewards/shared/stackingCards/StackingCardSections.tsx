import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';
import { StickyBox, StickyScrollView } from '@/platform/stickyScroll/StickyScroll';

import { getStickPoints } from './stickPoints';
import { useHeight, useStackPlaces } from './useStackPlaces';

export interface StackingCardSection {
  key: string;
  header: ReactNode;
  content: ReactNode;
}

interface StackingCardSectionsProps {
  leading?: ReactNode;
  sections: readonly StackingCardSection[];
  trailing?: ReactNode;
  /** How much of each resting header stays in view under the next one. */
  peekHeight?: number;
  /** The same; it goes before `peekHeight`. */
  headerPeek?: number;
  /** The last body stops with its header, until the trailing content slides over them. */
  lastSectionAttached?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A page whose headers stop at its top and pile up like cards, while what they head scrolls on beneath them. */
export function StackingCardSections({
  leading,
  sections,
  trailing,
  peekHeight = theme.spacing.lg,
  headerPeek,
  lastSectionAttached = false,
  style,
  contentContainerStyle,
  testID = 'stacking-card-sections',
}: StackingCardSectionsProps) {
  const { places, measureHeader } = useStackPlaces(sections.map(({ key }) => key));
  const [screenHeight, measureScreen] = useHeight();
  const [lastBodyHeight, measureLastBody] = useHeight();
  const stickPoints = getStickPoints({
    headerYs: places.map(({ y }) => y),
    headerHeights: places.map(({ height }) => height),
    headerPeek,
    peekHeight,
    screenHeight,
    attachedHeight: lastSectionAttached ? lastBodyHeight : undefined,
  });

  return (
    <View style={[styles.page, style]}>
      <StickyScrollView contentContainerStyle={contentContainerStyle} onLayout={measureScreen} testID={testID}>
        {leading}
        {sections.map(({ key, header, content }, index) => {
          const { y = 0, height = 0 } = places[index] ?? {};
          const held = { stickPoint: stickPoints[index], style: [{ zIndex: index + 1 }, index === 0 && styles.first] };
          const isAttached = lastSectionAttached && index === sections.length - 1;
          return (
            <Fragment key={key}>
              <StickyBox {...held} onLayout={(event) => measureHeader(key, event)} y={y}>
                {header}
              </StickyBox>
              {isAttached ? (
                <StickyBox {...held} onLayout={measureLastBody} y={y + height}>
                  {content}
                </StickyBox>
              ) : (
                <View>{content}</View>
              )}
            </Fragment>
          );
        })}
        {trailing ? (
          <View style={[styles.trailing, { minHeight: screenHeight, zIndex: sections.length + 1 }]}>{trailing}</View>
        ) : null}
      </StickyScrollView>
    </View>
  );
}

const ground = { backgroundColor: theme.color.background.default.subtle };

const styles = StyleSheet.create({
  page: { ...ground, flex: 1 },
  // Bodies pass beneath it: nothing of them may show beside its round corners.
  first: ground,
  // In the end it covers the whole pile. On a high screen its parts may grow for that.
  trailing: ground,
});
