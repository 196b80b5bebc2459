import { File } from 'expo-file-system'

/** A form for uploading the picture at `path`, in its one part "file". */
export const pictureForm = (path: string): Promise<FormData> => {
  const form = new FormData()
  // A phone's `fetch` asks a part for its bytes.
  const part = {
    name: 'file.jpg',
    type: 'image/jpeg',
    bytes: async () => new Uint8Array(await new File(path).arrayBuffer()),
  }
  form.append('file', part as unknown as Blob)
  return Promise.resolve(form)
}
