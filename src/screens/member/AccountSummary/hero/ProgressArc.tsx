import Svg, { LinearGradient, Path, Stop } from 'react-native-svg';

import { Definitions } from '@/components/icons/Definitions';
import { theme } from '@/components/theme/theme';

import type { MemberLevel } from '../useMemberProfileData';
import { ARC_CONFIG, describeArc } from './describeArc';
import { useFill } from './useFill';

const { START_ANGLE, END_ANGLE } = ARC_CONFIG;
const STROKE = 20;
/** Less would be a splinter. */
const LEAST_SHARE = 0.01;

interface ProgressArcProps {
  /** From 0 to 1; what goes beyond fills the arc. */
  progress: number;
  memberLevel: MemberLevel;
  /** Of the square whose upper half the arc fills. */
  size: number;
}

/** The way to the next level, which fills when it appears. */
export function ProgressArc({ progress, memberLevel, size }: ProgressArcProps) {
  const share = useFill(Math.min(Math.max(progress, 0), 1));
  const describe = (end: number) => describeArc(size / 2, size / 2, (size - STROKE) / 2, START_ANGLE, end);
  const gradient = `progress-gradient-${memberLevel}`;
  const { memberLevels, memberLevelsSecondary } = theme.brand.zr;
  return (
    <Svg height={size} viewBox={`0 0 ${size} ${size}`} width={size}>
      <Definitions>
        <LinearGradient id={gradient} x1="0%" x2="100%" y1="0%" y2="0%">
          <Stop offset="3.8%" stopColor={memberLevels[memberLevel]} />
          <Stop offset="96.2%" stopColor={memberLevelsSecondary[memberLevel]} />
        </LinearGradient>
      </Definitions>
      <Path d={describe(END_ANGLE)} fill="none" stroke={theme.color.border.default.subtle} strokeWidth={STROKE} />
      {share > LEAST_SHARE && (
        <Path
          d={describe(START_ANGLE + (END_ANGLE - START_ANGLE) * share)}
          fill="none"
          stroke={`url(#${gradient})`}
          strokeWidth={STROKE}
        />
      )}
    </Svg>
  );
}
