import { View } from 'react-native';

import { useSelectedPropertySection } from '@/booking/property/content/useSelectedPropertySection';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { removeEditingCharacters } from '@/components/richText/plainText';
import { theme } from '@/components/theme/theme';
import { toPlainText } from '@/content/markup/toPlainText';
import { useLocale } from '@/content/useLocale';

import { CardList } from '../shared/CardList';
import { HotelNotice } from '../shared/HotelNotice';
import { FurnishedItem } from './FurnishedItem';
import { FurnishingsIds } from './FurnishingsIds';

/** Suites in which one can live. */
export function FurnishingsScreen() {
  const { t } = useLocale();
  const { section, isLoading, hasFailed, retry } = useSelectedPropertySection('furnished');

  if (isLoading) return <FullscreenLoadingSpinner />;
  if (hasFailed) return <HotelNotice message={t('common.errorMessage')} onRetry={retry} />;
  return (
    <CardList bottomSpace={theme.spacing.base} testID={FurnishingsIds.container}>
      <View
        aria-label={t('book.propertyOverview.furnishings.listAccessibilityLabel')}
        role="list"
        testID={FurnishingsIds.list}
      >
        {section?.elements?.map(({ title, description }, index) => (
          <FurnishedItem
            description={removeEditingCharacters(description ?? '')}
            index={index}
            key={index}
            title={toPlainText(title ?? '')}
          />
        ))}
      </View>
    </CardList>
  );
}
