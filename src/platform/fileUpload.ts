export interface FilePart {
  uri: string;
  name: string;
  type: string;
}

export interface FileUpload {
  /** A multipart form with one file of the device. */
  toFormData(field: string, file: FilePart): Promise<FormData>;
}

export const fileUpload: FileUpload = {
  async toFormData(field, file) {
    const form = new FormData();
    // React Native streams a part that names a `uri` from the disk; the DOM's types know only blobs.
    form.append(field, file as unknown as Blob);
    return form;
  },
};
