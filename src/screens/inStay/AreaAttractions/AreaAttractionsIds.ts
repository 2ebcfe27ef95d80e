export const AreaAttractionsIds = {
  screen: 'area-attractions',
  header: 'area-attractions-header',
  backButton: 'area-attractions-back',
  map: 'area-attractions-map',
  list: 'area-attractions-list',
  toggle: 'area-attractions-toggle',
  toggleContainer: 'area-attractions-toggle-container',
  preview: 'area-attractions-preview',
  previewContainer: 'area-attractions-preview-container',
} as const;
