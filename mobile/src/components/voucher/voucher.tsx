import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { Image } from '../image/image'
import { Tag } from '../tag/tag'
import { Text } from '../text/text'
import { View } from '../view/view'
import { useVoucher } from './hooks/use-voucher'
import { BORDER_RADIUS, CUTOUT_SIZE, VOUCHER_HEIGHT } from './measures'
import { CurvedTag } from './parts/curved-tag'
import { Headline } from './parts/headline'
import type { VoucherProps } from './types'

/** One of the customer's vouchers, drawn as a ticket. */
export function Voucher({
  image,
  defaultImage,
  isUsable = false,
  showApply = false,
  ...voucher
}: VoucherProps) {
  const [broken, setBroken] = useState<string>()
  const { renderCutout, renderFooterContent } = useVoucher(voucher)
  const uri = image && image !== broken ? image : defaultImage
  const borderWidth = voucher.isApplied ? 2 : 1
  const borderColor = voucher.isApplied ? colours.brand.base.value : colours.neutral.ash.value
  const border = { borderColor, borderLeftWidth: borderWidth, borderRightWidth: borderWidth }
  return (
    // A pointer may press anywhere on the ticket; a keyboard and a screen reader use the footer's controls.
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={showApply || !isUsable}
      onPress={() => voucher.onButtonPress?.()}
      testID="voucher"
      style={styles.ticket}
    >
      {renderCutout('left', borderWidth, borderColor)}
      {renderCutout('right', borderWidth, borderColor)}
      <View testID="voucher-header" style={[styles.header, border, { borderTopWidth: borderWidth }]}>
        <Tag size="small" flush theme={isUsable ? 'brand' : 'expired'} label={voucher.discountType} />
      </View>
      <View style={styles.body}>
        <View row gap="md">
          <Headline {...voucher} muted={!isUsable} />
          {uri ? (
            <Image
              source={{ uri }}
              contentFit="contain"
              alt={voucher.discountTarget ?? voucher.discountType}
              onError={() => setBroken(image)}
              testID="voucher-image"
              style={{ width: 60, height: 60, opacity: isUsable ? 1 : 0.5 }}
            />
          ) : null}
        </View>
        {isUsable ? (
          <Text variant="legal" maxFontSizeMultiplier={1.1}>
            {voucher.validity}
          </Text>
        ) : null}
      </View>
      <View testID="voucher-footer" style={[styles.footer, border, { borderBottomWidth: borderWidth }]}>
        {renderFooterContent({ ...voucher, isUsable, showApply })}
      </View>
      {voucher.isNew ? <CurvedTag text={voucher.curvedTagText} /> : null}
    </Pressable>
  )
}

const white = colours.neutral.white.value

const styles = StyleSheet.create({
  ticket: { height: VOUCHER_HEIGHT, borderRadius: BORDER_RADIUS, overflow: 'hidden' },
  header: {
    backgroundColor: white,
    borderTopLeftRadius: BORDER_RADIUS,
    borderTopRightRadius: BORDER_RADIUS,
    overflow: 'hidden',
  },
  body: {
    flex: 1,
    justifyContent: 'space-between',
    marginHorizontal: CUTOUT_SIZE,
    paddingHorizontal: 8,
    paddingVertical: 6,
    backgroundColor: white,
  },
  footer: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.md,
    paddingHorizontal: 32,
    backgroundColor: colours.neutral.snow.value,
    borderBottomLeftRadius: BORDER_RADIUS,
    borderBottomRightRadius: BORDER_RADIUS,
  },
})
