import { useFollowedState } from '../../../hooks/use-followed-state'
import { Cutout, type CutoutProps } from '../parts/cutout'
import { VoucherFooter, type VoucherFooterProps } from '../parts/voucher-footer'
import type { VoucherProps } from '../types'

type Settings = Pick<VoucherProps, 'translationStrings' | 'isApplied' | 'onApplyPress'>

/** Keeps the apply box, which is ticked before the basket has answered. */
export function useVoucher({ translationStrings, isApplied = false, onApplyPress }: Settings) {
  const [applied, setApplied] = useFollowedState(isApplied)

  const onApply = () => {
    setApplied(!applied)
    Promise.resolve(onApplyPress?.(applied)).catch(() => setApplied(isApplied))
  }

  return {
    renderCutout: (side: CutoutProps['side'], borderWidth: number, borderColor: string) => (
      <Cutout side={side} borderWidth={borderWidth} borderColor={borderColor} />
    ),
    renderFooterContent: (footer: VoucherFooterProps) => (
      <VoucherFooter
        {...footer}
        applied={applied}
        onApply={onApply}
        terms={translationStrings.termsAndConditions}
      />
    ),
  }
}
