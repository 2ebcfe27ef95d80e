import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { HOME_MEMBER_CARD_INSET as INSET } from '../../shared/hero/heroGeometry';
import type { SectionId } from './sectionReveal';
import { useHomeSectionEntrance } from './useHomeSectionEntrance';

interface EntranceSectionProps {
  /** Left out for a section that is there from the start. */
  element?: SectionId;
  children: ReactNode;
}

/** A section over the whole width of the window, its content between the page's margins. */
export function EntranceSection({ element, children }: EntranceSectionProps) {
  const { layout, onLayout, style } = useHomeSectionEntrance(element);
  return (
    <Animated.View layout={layout} onLayout={onLayout} style={styles.section}>
      <Animated.View style={[styles.content, style]}>{children}</Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: -INSET },
  content: { paddingHorizontal: INSET },
});
