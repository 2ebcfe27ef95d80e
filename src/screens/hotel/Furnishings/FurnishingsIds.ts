export const FurnishingsIds = {
  container: 'furnishings-screen',
  list: 'furnishings-screen-list',
  itemContainer: (index: number) => `furnishings-screen-item-container-${index}`,
  itemTitle: (index: number) => `furnishings-screen-item-title-${index}`,
  itemDescription: (index: number) => `furnishings-screen-item-description-${index}`,
} as const;
