import { render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'

import { ImageCropper } from './image-cropper'
import { pickImage } from './parts/pick-image'

jest.mock('./parts/pick-image', () => ({ pickImage: jest.fn() }))
const picker = jest.mocked(pickImage)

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

  rerender(<ImageCropper {...props} defaultImage={{ content: 'cat.png' }} />)
  expect(screen.queryByTestId('image-cropper-default-image-avatar')).not.toBeNull()
})

test('a pick reaches the owner, a failed one only its error', async () => {
  const onChange = jest.fn()
  const onPickerError = jest.fn()
  render(<ImageCropper {...{ onChange, onPickerError, translationStrings }} />)
  const picture = { path: 'a.jpg', data: 'AA' }
  const cancelled = new Error('cancelled')
  picker.mockResolvedValueOnce(picture).mockRejectedValueOnce(cancelled)
  await userEvent.click(screen.getByText('Upload'))
  await waitFor(() => expect(onChange.mock.calls).toEqual([[picture]]))
  await userEvent.click(screen.getByText('Upload'))
  await waitFor(() => expect(onPickerError.mock.calls).toEqual([[cancelled]]))
  expect(onChange).toHaveBeenCalledTimes(1)
})
