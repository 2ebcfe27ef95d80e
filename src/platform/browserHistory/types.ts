export interface BackNavigator {
  canGoBack(): boolean;
  goBack(): void;
  addListener(event: 'state', onChange: () => void): () => void;
}
