import { getDocumentAsync, type DocumentPickerAsset } from 'expo-document-picker';

/** The phone may not know any of them but the address, which is that of a copy for the app. */
export type PickedDocument = Pick<DocumentPickerAsset, 'uri'> &
  Partial<Pick<DocumentPickerAsset, 'name' | 'mimeType' | 'size'>>;

/** Null when the person gave it up. The phone refuses a second call while the first is open. */
export async function pickDocument(types: string[]): Promise<PickedDocument | null> {
  // With `base64`, which is the default, the browser reads the whole file first.
  const { assets } = await getDocumentAsync({ type: types, base64: false });
  return assets?.[0] ?? null;
}
