export interface PageNavigator {
  canGoBack(): boolean;
  goBack(): void;
  isReady(): boolean;
  getCurrentRoute(): { key: string } | undefined;
  addListener(event: 'state', onChange: () => void): () => void;
}
