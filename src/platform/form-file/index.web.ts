/** A form for uploading the picture at `path`, in its one part "file". */
export const pictureForm = async (path: string) => {
  const picture = await (await fetch(path)).blob()
  const form = new FormData()
  form.append('file', new File([picture], 'file.jpg', { type: 'image/jpeg' }))
  return form
}
