export type StackHandle = { canGoBack(): boolean; goBack(): void };
