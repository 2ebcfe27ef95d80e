import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import type { PredictionSection } from './groupPredictions';
import { Row } from './Row';
import { SectionTitle } from './SectionTitle';
import type { SelectDestination } from './types';

interface PredictionSectionRowsProps {
  section: PredictionSection;
  /** Set in bold wherever it occurs. */
  searchValue: string;
  onSelectDestination: SelectDestination;
}

export function PredictionSectionRows({ section, searchValue, onSelectDestination }: PredictionSectionRowsProps) {
  const isCities = section.id === 'cities';
  return (
    <View style={styles.section}>
      <SectionTitle icon={isCities ? 'hotel' : 'locationPin'} iconSize={isCities ? [20, 20] : [16, 21]}>
        {section.title}
      </SectionTitle>
      {section.data.map((prediction) => (
        <Row key={prediction.place_id} onPress={() => onSelectDestination(prediction)}>
          <ZANDText highlightStyle={styles.match} highlightText={searchValue} style={styles.place}>
            {prediction.description}
          </ZANDText>
        </Row>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: theme.spacing.xs },
  match: theme.typography.fonts.semiBold.normal,
  place: { color: theme.color.foreground.default.primary, fontSize: theme.typography.fontSizes.base },
});
