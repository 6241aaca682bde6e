import type { DocumentPickerOptions } from 'expo-document-picker';

/**
 * Opens the browser's chooser. When the browser finds that the user's tap is too long ago, `showPicker` fails. The click
 * on the field with which expo-document-picker opens it would do nothing then, and whoever picks would wait forever.
 */
export async function chooseFiles({ type = '*/*', multiple = false }: DocumentPickerOptions) {
  const field = document.createElement('input');
  Object.assign(field, { type: 'file', accept: [type].flat().join(), multiple, hidden: true });
  document.body.append(field);
  try {
    const files = await new Promise<File[]>(resolve => {
      field.onchange = () => resolve(Array.from(field.files!));
      field.oncancel = () => resolve([]);
      field.showPicker();
    });
    return {
      canceled: files.length === 0,
      assets: files.map(file => ({ uri: URL.createObjectURL(file), name: file.name, mimeType: file.type })),
    };
  } finally {
    field.remove();
  }
}
