import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { useToast } from '@/components/toast/useToast';
import { ZANDBottomSheet } from '@/components/ZANDBottomSheet/ZANDBottomSheet';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';

import { State } from '../State';

const pictures = Object.entries(fallbackImageSources);

export function Sheets() {
  const gallery = useRef<BottomSheetModal>(null);
  const details = useRef<BottomSheetModal>(null);
  const closeDetails = () => details.current?.dismiss();
  const [closings, setClosings] = useState(0);
  const { showErrorToast } = useToast();
  return (
    <State name="They come up over the page" style={styles.column}>
      <ZANDButton label="Sheet with pictures" onPress={() => gallery.current?.present()} variant="secondary" />
      <ZANDButton label="Sheet with its own header" onPress={() => details.current?.present()} variant="secondary" />
      <ZANDBottomSheet.Modal
        bottomSheetAccessibilityTitle="Pictures"
        closeButtonAccessibilityLabel="Close gallery"
        onClose={() => gallery.current?.dismiss()}
        ref={gallery}
      >
        <ZANDBottomSheet.FlatList
          data={pictures}
          keyExtractor={([name]) => name}
          renderItem={({ item: [name, source] }) => (
            <ZANDImage accessibilityLabel={name} source={source} style={styles.picture} />
          )}
        />
      </ZANDBottomSheet.Modal>
      <ZANDBottomSheet.Modal
        bottomSheetAccessibilityTitle="Rollover nights"
        enablePanDownToClose
        headerComponent={
          <View style={styles.header}>
            <ZANDText style={styles.title}>Rollover nights</ZANDText>
            <ZANDTextLink label="Close" onPress={closeDetails} />
          </View>
        }
        hideBlurButton
        onClose={closeDetails}
        onDismiss={() => {
          closeDetails();
          setClosings(closings + 1);
        }}
        ref={details}
        snapPoints={['50%']}
      >
        <ZANDText style={styles.body}>Nights beyond what your level asks for count towards next year.</ZANDText>
        <ZANDText style={styles.body}>{`Closed so far: ${closings}`}</ZANDText>
        <ZANDButton
          label="Learn more"
          onPress={() => showErrorToast('There is nothing more to learn.')}
          style={styles.button}
        />
      </ZANDBottomSheet.Modal>
    </State>
  );
}

const styles = StyleSheet.create({
  column: { gap: theme.spacing.md },
  picture: { height: 240, marginBottom: theme.spacing.xs },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: theme.spacing.base,
  },
  title: { ...theme.typography.fonts.semiBold.normal, fontSize: theme.typography.fontSizes.lg },
  body: { padding: theme.spacing.base },
  button: { alignSelf: 'center', width: 240 },
});
