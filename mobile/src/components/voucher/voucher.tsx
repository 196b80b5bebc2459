import { useState, type ReactNode } from 'react'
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
    <Ticket onPress={isUsable && !showApply ? voucher.onButtonPress : undefined}>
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
    </Ticket>
  )
}

/** A pointer may press anywhere on the ticket; a keyboard and a screen reader use the footer's controls. */
const Ticket = ({ onPress, children }: { onPress: (() => void) | undefined; children: ReactNode }) =>
  onPress ? (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => onPress()}
      testID="voucher"
      style={styles.ticket}
    >
      {children}
    </Pressable>
  ) : (
    // A pressable that is switched off would say so of everything in it.
    <View testID="voucher" style={styles.ticket}>
      {children}
    </View>
  )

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
