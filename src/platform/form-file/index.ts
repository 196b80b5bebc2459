/** A form for uploading the picture at `path`, in its one part "file". */
export const pictureForm = (path: string): Promise<FormData> => {
  const form = new FormData()
  // The phone's own form reads the file itself, by this description.
  form.append('file', { uri: path, type: 'image/jpeg', name: 'file.jpg' } as unknown as Blob)
  return Promise.resolve(form)
}
