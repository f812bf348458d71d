export interface StackHandle {
  canGoBack(): boolean;
  goBack(): void;
}
