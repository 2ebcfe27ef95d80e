import { useRoute } from '@react-navigation/native';

import { useHotelBrands } from '../brands/useHotelBrands';
import { OurBrandsIds } from '../OurBrandsIds';
import { BrandGrid } from './BrandGrid';
import { TabScrollView } from './TabScrollView';

/** What the reports call these groups, whatever editors and languages do. */
const reportedNames: Partial<Record<string, string>> = { condo: 'Condo Resorts', partner: 'Partner Hotels' };

/** The brands of one group, which gives the tab its route's name. */
export function GenericBrandsTab() {
  const { name } = useRoute();
  const group = useHotelBrands().getGroupForTab(name);
  return (
    <TabScrollView>
      <BrandGrid
        brands={group?.brands ?? []}
        componentDescription={reportedNames[name] ?? (group?.label || name)}
        getTileId={name === 'condo' ? OurBrandsIds.condoResortsTabTile : undefined}
      />
    </TabScrollView>
  );
}
