export interface PickedDocument {
  path: string;
  name: string;
  mime: string;
}
