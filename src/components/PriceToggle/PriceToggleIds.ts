export const PriceToggleIds = { priceTab: 'price-toggle-price-tab', pointsTab: 'price-toggle-points-tab' } as const;
