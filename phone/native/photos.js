/** The only file on this phone: the picture that its owner picks, and what is cut out of it. */
const uri = 'file:///photo.jpg'
const photo = Buffer.from('A photo')

class FileSystemFile {
  constructor(path) {
    this.uri = path
  }
  validatePath() {}
  async bytes() {
    if (this.uri !== uri) throw new Error(`There is no file ${this.uri}`)
    return new Uint8Array(photo)
  }
}

const editor = {
  crop: () => editor,
  resize: () => editor,
  renderAsync: async () => ({ saveAsync: async () => ({ uri, base64: photo.toString('base64') }) }),
}

module.exports = {
  FileSystem: { FileSystemFile, FileSystemDirectory: class {} },
  ExponentImagePicker: {
    launchImageLibraryAsync: async () => ({ canceled: false, assets: [{ uri, width: 4000, height: 3000 }] }),
  },
  ExpoImageManipulator: { manipulate: () => editor },
}
