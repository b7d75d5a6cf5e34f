/*
 * Fetches the file's address into a `File` first, because the browser's `FormData` would turn a
 * plain object into text.
 */
import type { FileUpload } from './fileUpload';

export const fileUpload: FileUpload = {
  async toFormData(field, { uri, name, type }) {
    const form = new FormData();
    form.append(field, new File([await (await fetch(uri)).blob()], name, { type }));
    return form;
  },
};
