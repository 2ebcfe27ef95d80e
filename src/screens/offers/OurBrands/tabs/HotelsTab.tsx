/*
 * Shows the group for 'hotels' as a stack of accordions, one for each category, and fills each
 * with the brands that carry its `categoryId`. Opening or closing one reports its label and new
 * state. Without a group or categories the scroll view stays empty.
 */
import { StyleSheet } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';
import { ZANDAccordion } from '@/components/ZANDAccordion/ZANDAccordion';

import { createOurBrandsAccordionButtonClickEvent } from '../../shared/ourBrandsEvents';
import { useHotelBrands } from '../brands/useHotelBrands';
import { BrandsExploreIds } from '../OurBrandsIds';
import { BrandGrid } from './BrandGrid';
import { TabScrollView } from './TabScrollView';

/** The hotel brands by category. The first one is open. */
export function HotelsTab() {
  const { dispatchEvent } = useAnalytics();
  // A brand whose `categoryId` is not among the group's categories appears in no section, while a
  // category without brands still gets its accordion, with an empty list for the grid.
  const group = useHotelBrands().getGroupForTab('hotels');
  // The event takes the label as shown, but the grid's description is the fixed word "Hotels",
  // whatever the category.
  return (
    <TabScrollView testID={BrandsExploreIds.brandDetailContainer}>
      {group?.categories?.map(({ categoryId, label }, index) => (
        <ZANDAccordion
          containerStyle={styles.section}
          contentStyle={styles.content}
          defaultExpanded={index === 0}
          headerStyle={styles.header}
          key={categoryId}
          onToggle={(isOpen) => dispatchEvent(createOurBrandsAccordionButtonClickEvent(label, isOpen))}
          title={label}
        >
          <BrandGrid
            brands={group.brands.filter((brand) => brand.categoryId === categoryId)}
            componentDescription="Hotels"
          />
        </ZANDAccordion>
      ))}
    </TabScrollView>
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  section: {
    borderBottomColor: color.border.default.subtle,
    borderBottomWidth: 1,
    borderRadius: 0,
    marginHorizontal: 0,
    marginVertical: 0,
  },
  header: { minHeight: 48, paddingHorizontal: spacing.xs },
  content: { paddingBottom: spacing.xl, paddingHorizontal: 0, paddingTop: spacing.xs },
});
