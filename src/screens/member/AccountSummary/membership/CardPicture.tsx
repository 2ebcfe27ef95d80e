/*
 * Paints the background of a membership card from its level alone: a slanted gradient, a faint
 * curve, an emblem, and two words laid over the drawing. It fills its parent, which therefore
 * needs a size of its own. The drawing is 288 by 182, and a parent of other proportions gets it
 * cropped, not stretched. The gradient's id carries the level, so cards of different levels side
 * by side don't share one.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { Definitions } from '@/components/icons/Definitions';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import type { MemberLevel } from '../useMemberProfileData';

const { color, cornerRadius, spacing, typography } = theme;
/**
 * The emblem is a shape in this color with a sign in the level's color on top, so the order of its
 * two paths matters.
 */
const WHITE = color.foreground.default.primaryInverted;

/** A level's card without its holder: the same drawing as the small pictures, in any size. */
export const CardPicture = ({ level }: { level: MemberLevel }) => (
  <View aria-hidden style={[StyleSheet.absoluteFill, styles.picture]}>
    <Svg height="100%" preserveAspectRatio="xMidYMid slice" viewBox="0 0 288 182" width="100%">
      <Definitions>
        <LinearGradient id={`card-${level}`} x1="0" x2="0.4" y1="0" y2="1">
          <Stop offset="0" stopColor={color.container.memberSecondary[level]} />
          <Stop offset="0.7" stopColor={color.container.member[level]} />
        </LinearGradient>
      </Definitions>
      <Rect fill={`url(#card-${level})`} height={182} width={288} />
      <Path d="M160 182V74A74 74 0 0 1 234 0H288V182Z" fill={WHITE} opacity={0.12} />
      <G transform="translate(20 16) scale(0.45)">
        <Path d="M0 80V32A32 32 0 0 1 64 32V80Z" fill={WHITE} />
        <Path d="M15 25H49V32.4L27.3 60.6H49V68H15V60.6L39.2 32.4H15Z" fill={color.container.member[level]} />
      </G>
    </Svg>
    <ZANDText style={[styles.text, styles.programme]}>REWARDS</ZANDText>
    <ZANDText style={[styles.text, styles.level]}>{level.toUpperCase()}</ZANDText>
  </View>
);

/**
 * The words are placed in percent to follow the drawing: at 288 wide the first starts at 57.6,
 * just right of the emblem, which ends at 48.8.
 */
const styles = StyleSheet.create({
  picture: { borderRadius: cornerRadius.lg, overflow: 'hidden' },
  text: {
    ...typography.fonts.semiBold.normal,
    color: WHITE,
    fontSize: typography.fontSizes.base,
    letterSpacing: 2,
    position: 'absolute',
    top: '17%',
  },
  programme: { left: '20%' },
  level: { right: spacing.lg },
});
