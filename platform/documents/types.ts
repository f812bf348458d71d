export type PickedDocument = { path: string; name: string; mime: string };
