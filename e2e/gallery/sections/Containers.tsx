/*
 * Shows components that hold, cover or cut other content: accordions, shortened texts, notices,
 * pills, a tabs indicator, a header over a picture and a loading overlay. Nearly all of it is
 * fixed input, with the sample values kept at module level so that they are the same on each
 * render. The one piece of state here is whether the second pill is selected, and pressing that
 * pill flips it.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { FullscreenBlurLoadingOverlay } from '@/components/overlays/FullscreenBlurLoadingOverlay';
import { OverlayHeader } from '@/components/overlays/OverlayHeader';
import { theme } from '@/components/theme/theme';
import { ZANDAccordion } from '@/components/ZANDAccordion/ZANDAccordion';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDPill } from '@/components/ZANDPill/ZANDPill';
import { ZANDReadMore } from '@/components/ZANDReadMore/ZANDReadMore';
import { ZANDTabsIndicator } from '@/components/ZANDTabsIndicator/ZANDTabsIndicator';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZRParticipationNotice } from '@/components/ZRParticipationNotice/ZRParticipationNotice';

import { State } from '../State';

/**
 * Takes the first picture in the map's key order, whichever that is; reordering the map changes
 * the picture shown.
 */
const [picture] = Object.values(fallbackImageSources);
/**
 * A position counts tabs from zero, so 1.5 lies half way between index 1 and index 2, the second
 * tab and the third. Nothing animates it, which freezes the indicator in mid-swipe. Being created
 * once outside the component, the value keeps its identity across renders.
 */
const position = new Animated.Value(1.5);
/**
 * Tab widths in order. With the gap of 16 used below, tabs of these widths start at 0, 96 and 212.
 * The array also serves as the routes, so there are as many routes as widths, and getTabWidth
 * answers 0 for an index beyond the last.
 */
const widths = [80, 100, 90];
/**
 * Long enough to need more than the two lines allowed below; the short text next to it is the
 * opposite case, where nothing has to be cut.
 */
const description =
  'A quiet house by the lake, ten minutes from the old town. The rooms look at the water, and breakfast is served on the terrace until the last guest is up. Dogs are welcome.';

/**
 * The two accordions differ in their start, one open and one closed, and the closed one has a long
 * German title to show how a heading wraps. The two pills differ in that the read-only one gets no
 * handler.
 */
export function Containers() {
  const [isSelected, setIsSelected] = useState(true);
  return (
    <>
      <State name="Accordions">
        <ZANDAccordion defaultExpanded title="Price details">
          <ZANDText>2 nights, taxes and fees included</ZANDText>
          <ZANDDivider marginVertical={theme.spacing.sm} />
          <ZANDText>Total: $410.00</ZANDText>
        </ZANDAccordion>
        <ZANDAccordion title="Informationen zur Barrierefreiheit und zu den Parkmöglichkeiten">
          <ZANDText>Step-free entrance</ZANDText>
        </ZANDAccordion>
      </State>
      <State name="Cut texts" style={styles.column}>
        <ZANDReadMore
          numberOfLines={2}
          readMoreComponent={
            <ZANDText accessibilityRole="link" key="more" onPress={() => undefined} style={styles.link}>
              Read More
            </ZANDText>
          }
        >
          {description}
        </ZANDReadMore>
        <ZANDReadMore numberOfLines={2}>A short text.</ZANDReadMore>
      </State>
      <State name="Hotels outside the programme" style={styles.column}>
        <ZRParticipationNotice brandCode="IV" />
        <ZRParticipationNotice brandCode="IV" tone="subtle" variant="short" />
      </State>
      <State name="Pills" style={styles.dark}>
        <ZANDPill label="Checked in" readOnly />
        <ZANDPill label="Digital key" onPress={() => setIsSelected(!isSelected)} selected={isSelected} />
      </State>
      <State name="Tabs indicator between the second tab and the third" style={styles.tabs}>
        <ZANDTabsIndicator
          gap={16}
          getTabWidth={(index) => widths[index] ?? 0}
          position={position}
          state={{ index: 1, routes: widths }}
          style={styles.indicator}
        />
      </State>
      <State name="Over a picture" style={styles.stage}>
        <ZANDImage source={picture} style={StyleSheet.absoluteFill} />
        <OverlayHeader rightContent={<ZANDPill label="Share" readOnly />} />
      </State>
      <State name="While it loads" style={styles.stage}>
        <View style={styles.column}>
          <ZANDText>What lies behind</ZANDText>
        </View>
        <FullscreenBlurLoadingOverlay visible />
      </State>
    </>
  );
}

/**
 * The stage clips whatever reaches beyond its 160 points of height. The picture in it is laid out
 * with absoluteFill, which takes no size of its own and needs this fixed height to fill.
 */
const styles = StyleSheet.create({
  column: { gap: theme.spacing.md },
  link: { ...theme.typography.fonts.bold.normal, color: theme.color.foreground.brand.link },
  dark: {
    backgroundColor: theme.color.foreground.default.primary,
    flexDirection: 'row',
    gap: theme.spacing.sm,
    padding: theme.spacing.md,
  },
  tabs: { height: 24 },
  indicator: { backgroundColor: theme.brand.zan.brand1, height: 3 },
  stage: { height: 160, overflow: 'hidden' },
});
