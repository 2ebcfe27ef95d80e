/*
 * Measures first and cuts afterwards. Once the container's width is known, a hidden copy reports
 * the lines, which are stored with the width and text they belong to, while an unseen box gives
 * the width of the ending. With both at hand cutText decides what stays. Until then, and when
 * everything fits, the full text is shown under the platform's own numberOfLines limit.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View, type Text } from 'react-native';

import { ZANDText, type ZANDTextProps } from '@/components/ZANDText/ZANDText';
import type { TextLine } from '@/platform/textLines/types';

import { cutText } from './cutText';
import { HiddenCopy } from './HiddenCopy';

export const ZANDReadMoreIds = {
  container: 'zand-read-more-container',
  ctaMeasure: 'zand-read-more-cta-measure',
} as const;

type ZANDReadMoreProps = Omit<ZANDTextProps, 'children' | 'ref'> & {
  children: string;
  /** Follows the cut text on its last line. A text element, so that it flows with it. */
  readMoreComponent?: ReactNode;
  readMoreRef?: Ref<Text>;
};

/** A text of a few lines. A longer one ends with "... " and what leads to the rest. */
export function ZANDReadMore({
  children: text,
  numberOfLines = 1,
  style,
  readMoreComponent,
  readMoreRef,
  ...props
}: ZANDReadMoreProps) {
  const [containerWidth, setContainerWidth] = useState(0);
  // Zero doubles as "not measured yet". The measuring box is removed after the first positive
  // width, which then holds for as long as this component is mounted.
  const [endWidth, setEndWidth] = useState(0);
  const [measured, setMeasured] = useState<{ key: string; lines: TextLine[] }>();

  // Another text or another width falls into other lines.
  const key = `${containerWidth} ${text}`;
  // Comparing keys during render drops old lines at once: going from 320 to 960 wide never cuts by
  // the 320 lines, not even for one render.
  const lines = measured?.key === key ? measured.lines : undefined;
  // Without a readMoreComponent no ending is ever measured, so waiting for endWidth would leave
  // the text uncut for good.
  const isReady = lines !== undefined && (!readMoreComponent || endWidth > 0);
  // The result can be an empty string when the ending takes all the room, which is why the code
  // below compares with undefined and doesn't test for truth.
  const cut = isReady ? cutText(text, lines, { numberOfLines, containerWidth, endWidth }) : undefined;

  return (
    <View
      onLayout={({ nativeEvent }) => setContainerWidth(nativeEvent.layout.width)}
      testID={ZANDReadMoreIds.container}
    >
      {containerWidth > 0 && !lines && (
        <HiddenCopy key={key} onLines={(found) => setMeasured({ key, lines: found })} style={style}>
          {text}
        </HiddenCopy>
      )}
      {Boolean(readMoreComponent) && endWidth === 0 && (
        <View
          aria-hidden
          onLayout={({ nativeEvent }) => setEndWidth(nativeEvent.layout.width)}
          style={styles.end}
          testID={ZANDReadMoreIds.ctaMeasure}
        >
          {readMoreComponent}
        </View>
      )}
      <ZANDText
        accessibilityRole={cut === undefined ? undefined : 'link'}
        numberOfLines={cut === undefined ? numberOfLines : undefined}
        ref={readMoreRef}
        style={style}
        {...props}
      >
        {cut === undefined ? text : [`${cut}... `, readMoreComponent]}
      </ZANDText>
    </View>
  );
}

const styles = StyleSheet.create({ end: { opacity: 0, pointerEvents: 'none', position: 'absolute' } });
