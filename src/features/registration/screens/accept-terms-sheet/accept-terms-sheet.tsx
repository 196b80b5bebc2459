import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { ToastProvider, useToast } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { JoinClub } from './subcomponents/join-club'
import { sheetId } from './use-accept-terms-sheet'

/** Stands before a signed-in customer who isn't in the club yet, and can't be waved away. */
export function AcceptTermsSheet() {
  const { t } = useTranslation()
  const pageToast = useToast()
  return (
    <BottomSheet
      id={sheetId}
      header={{ title: t('AcceptTermsSheet.title'), fontWeight: 'bold' }}
      snapPoint={85}
      closable={false}
    >
      <ToastProvider>
        <JoinClub pageToast={pageToast} />
      </ToastProvider>
    </BottomSheet>
  )
}
