/*
 * Checks how `ImageCropper` reports removals, choices and failures to its owner. Choosing and
 * cutting are replaced by mocks, so a test decides when each one ends and whether it fails.
 */
import { render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'

import { ImageCropper } from './image-cropper'
import { chooseImage, cutImage } from './parts/pick-image'

// Jest lifts this call above the imports, so the cropper is loaded with the mocks in place.
jest.mock('./parts/pick-image', () => ({ chooseImage: jest.fn(), cutImage: jest.fn() }))
const chooser = jest.mocked(chooseImage)
const cutter = jest.mocked(cutImage)

const translationStrings = { uploadImage: 'Upload', remove: 'Remove' }

test('removing takes the default picture away until another one comes', async () => {
  const onChange = jest.fn()
  const onRemoveDefaultImagePress = jest.fn()
  const props = { onChange, onRemoveDefaultImagePress, translationStrings }
  const { rerender } = render(<ImageCropper {...props} defaultImage={{ content: 'dog.png' }} />)
  await userEvent.click(screen.getByText('Remove'))
  expect(onChange.mock.calls).toEqual([[undefined]])
  expect(onRemoveDefaultImagePress).toHaveBeenCalledTimes(1)
  expect(screen.queryByTestId('image-cropper-zero-state')).not.toBeNull()
  expect(screen.queryByText('Remove')).toBeNull()

  // The new object brings a default back, since the cropper compares `defaultImage` by identity.
  rerender(<ImageCropper {...props} defaultImage={{ content: 'cat.png' }} />)
  expect(screen.queryByTestId('image-cropper-default-image-avatar')).not.toBeNull()
})

test('what was chosen last reaches the owner, a failure only as its error', async () => {
  const onChange = jest.fn()
  const onPick = jest.fn()
  const onPickerError = jest.fn()
  render(<ImageCropper {...{ onChange, onPick, onPickerError, translationStrings }} />)
  const choose = () => userEvent.click(screen.getByText('Upload'))
  const picture = (path: string) => ({ path, data: 'AA' })
  // Makes a new object for each choice. The cropper tells choices apart by identity, so a shared
  // object would make the first one pass for the latest.
  chooser.mockImplementation(async () => ({ uri: 'photo.jpg' }) as never)

  // Keeps the first cut open until the second choice is through, so that the older picture arrives
  // last.
  let endFirst: (slow: ReturnType<typeof picture>) => void = () => undefined
  cutter.mockReturnValueOnce(new Promise((resolve) => (endFirst = resolve)))
  await choose()
  cutter.mockResolvedValueOnce(picture('second.jpg'))
  await choose()
  endFirst(picture('first.jpg'))
  // `onPick` received the promise of each choice; waiting for both makes sure the late first
  // picture had its chance to reach `onChange`.
  await Promise.all(onPick.mock.calls.flat())
  expect(onChange.mock.calls).toEqual([[picture('second.jpg')]])

  const unreadable = new Error('unreadable')
  cutter.mockRejectedValueOnce(unreadable)
  await choose()
  const cancelled = new Error('cancelled')
  chooser.mockRejectedValueOnce(cancelled)
  await choose()
  await waitFor(() => expect(onPickerError.mock.calls).toEqual([[unreadable], [cancelled]]))
  // Three of the four choices: the cancelled one fails before there is a cut to hand over, the
  // unreadable one only after.
  expect(onPick).toHaveBeenCalledTimes(3)
  expect(onChange).toHaveBeenCalledTimes(1)
})
