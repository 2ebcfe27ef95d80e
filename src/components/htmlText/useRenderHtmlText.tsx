import type { StyleProp, TextStyle } from 'react-native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { parseHtmlWithLinks } from '@/components/richText/parseHtmlWithLinks';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { localizeLegalUrl } from '@/content/legal/localizeLegalUrl';
import { resolveLink } from '@/content/markup/resolveLink';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

/** Turns authored markup into texts and links to be placed inside one text, where they flow as a paragraph. */
export function useRenderHtmlText() {
  const language = useAppSelector(selectLanguage);
  const { openLink } = useOpenExternalLink();

  return function renderHtmlText(
    markup: string | null | undefined,
    style?: StyleProp<TextStyle>,
    linkStyle?: StyleProp<TextStyle>,
    testIDPrefix?: string,
    onLinkPress?: (text: string) => void,
    decodeParagraphs = false,
  ) {
    return parseHtmlWithLinks(markup ?? '', decodeParagraphs).map((run, place) => {
      if (run.type === 'text') {
        return (
          <ZANDText key={place} style={style}>
            {run.content}
          </ZANDText>
        );
      }
      const open = () => {
        onLinkPress?.(run.content);
        void openLink(localizeLegalUrl(resolveLink(run.url) ?? run.url, language));
      };
      return (
        <ZANDText
          accessibilityRole="link"
          key={place}
          onPress={open}
          style={[style, linkStyle]}
          testID={testIDPrefix === undefined ? undefined : `${testIDPrefix}-${place}`}
        >
          {run.content}
        </ZANDText>
      );
    });
  };
}
