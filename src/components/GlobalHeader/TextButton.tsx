import { ZANDText } from '@/components/ZANDText/ZANDText';

import { HeaderButton } from './HeaderButton';
import { NavigationIds } from './NavigationIds';
import { styles } from './styles';

export function TextButton({ onPress, text }: { onPress?: () => void; text: string }) {
  return (
    <HeaderButton accessibilityLabel={text} onPress={onPress} testID={NavigationIds.textLinkButton}>
      <ZANDText style={[styles.buttonText, styles.atEnd]}>{text}</ZANDText>
    </HeaderButton>
  );
}
