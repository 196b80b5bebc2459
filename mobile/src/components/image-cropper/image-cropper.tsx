/*
 * Shows the chosen picture, the default or an empty state in a round mask, with controls to choose
 * and to remove. A choice passes through `chooseImage` and `cutImage` to `onChange`, and the
 * result is shown once the owner passes it back as `image`. Only the default's content is kept
 * here, in `held`, so that it can be removed while the owner still passes it.
 */
import { useRef, useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native'

import { colours } from '../../tokens/colours'
import { Avatar } from '../avatar/avatar'
import { Icon } from '../icon/icon'
import { Image } from '../image/image'
import { Text } from '../text/text'
import { View } from '../view/view'
import { chooseImage, cutImage } from './parts/pick-image'
import { RoundMask } from './parts/round-mask'
import type { ImageCropperProps } from './types'

const warmGrey = colours.flavours['warm-grey'].value

/** Lets a person choose a picture, cuts it to a square and shows it in a circle. */
export function ImageCropper({
  onChange,
  onPick,
  image,
  defaultImage,
  isDefaultImageAvatar = true,
  onRemoveDefaultImagePress,
  onPickerError,
  translationStrings,
  zeroStateImageUrl,
}: ImageCropperProps) {
  // Removing a picture takes the default away too, until the owner passes another one.
  const [given, setGiven] = useState(defaultImage)
  const [held, setHeld] = useState(defaultImage?.content)
  // Setting state while rendering makes React render again at once, before the old default reaches
  // the screen. The comparison is by identity, so the owner has to pass the same object as long as
  // the default is meant to be the same; a new one with equal content undoes a removal.
  if (given !== defaultImage) {
    setGiven(defaultImage)
    setHeld(defaultImage?.content)
  }
  const { width } = useWindowDimensions()

  // A picture takes a while to be cut. What was chosen or removed since then counts.
  const latest = useRef<unknown>(undefined)
  const take = async (chosen: Awaited<ReturnType<typeof chooseImage>>) => {
    latest.current = chosen
    const picture = await cutImage(chosen)
    // If B is chosen while A is being cut, `latest` holds B, and A's picture is dropped when it
    // arrives. Removing clears the mark, which drops a cut under way as well.
    if (latest.current === chosen) onChange(picture)
  }
  const pick = () => {
    chooseImage()
      .then((chosen) => {
        const taking = take(chosen)
        // The owner gets the promise before the cut is done and can wait on it. It carries no
        // picture, and it also fulfils when a later choice has taken over.
        onPick?.(taking)
        // Returning the promise leads a failed cut to the same `catch` as a failed choice.
        return taking
      })
      .catch((error: unknown) => onPickerError?.(error))
  }
  const remove = () => {
    latest.current = undefined
    setHeld(undefined)
    onChange(undefined)
    // `held` still has the value of this render, despite the call that clears it above. The owner
    // hears of a removed default only if there was one, even if a chosen picture covered it.
    if (held) onRemoveDefaultImagePress?.()
  }
  // The avatar takes 70% of the window's width, capped at the same 512 as the square: 273 for a
  // width of 390, and 358.4 from 512 upwards.
  const avatar = (uri: string | undefined, testID: string) => (
    <View flex center paddingBottom="jumbo" bgColor={warmGrey} testID={testID}>
      <Avatar size={Math.min(width, 512) * 0.7} backgroundColor={warmGrey} imageScale={0.7} imageURI={uri} />
    </View>
  )
  // A chosen picture goes before the default, and the default before the empty state.
  // `isDefaultImageAvatar` affects the default alone; a chosen picture takes the full width in any
  // case.
  const picture = () => {
    if (image?.path) {
      return (
        <Image source={{ uri: image.path }} style={styles.picture} testID="image-cropper-selected-image" />
      )
    }
    if (held && !isDefaultImageAvatar) {
      return <Image source={{ uri: held }} style={styles.picture} testID="image-cropper-default-image" />
    }
    return held
      ? avatar(held, 'image-cropper-default-image-avatar')
      : avatar(zeroStateImageUrl, 'image-cropper-zero-state')
  }

  // The controls are siblings of the mask rather than its children, so its round shape isn't
  // applied to them.
  return (
    <View fullWidth style={styles.square}>
      <RoundMask>{picture()}</RoundMask>
      <View absolute bottom={8} left={0} right={0} alignItems="center">
        <Text
          bold
          underline
          textAlign="center"
          accessibilityRole="button"
          onPress={pick}
          style={image?.path || held ? styles.onPicture : undefined}
        >
          {translationStrings.uploadImage}
        </Text>
      </View>
      {image?.path || held ? (
        <Pressable
          accessibilityRole="button"
          hitSlop={14}
          onPress={remove}
          style={[styles.onPicture, styles.remove]}
        >
          <Icon name="DeleteFill" width={16} height={16} color={colours.neutral.charcoal.value} />
          <Text
            variant="legal"
            bold
            underline
            color={colours.neutral.charcoal.value}
            style={{ marginLeft: 8 }}
          >
            {translationStrings.remove}
          </Text>
        </Pressable>
      ) : null}
    </View>
  )
}

/**
 * `D9` is added to the white as its alpha, 217 of 255 or about 85%, which works only while that
 * colour is written as six hex digits.
 */
const styles = StyleSheet.create({
  /** Readable over any photo. */
  onPicture: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: `${colours.neutral.white.value}D9`,
  },
  square: { aspectRatio: 1, maxWidth: 512, alignSelf: 'center' },
  picture: { width: '100%', aspectRatio: 1 },
  remove: { position: 'absolute', top: 16, right: 16, flexDirection: 'row', alignItems: 'center' },
})
