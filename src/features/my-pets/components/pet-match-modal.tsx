import { useModal } from '@/components/design-system'
import { Dialog, type DialogProps } from '@/components/dialog/dialog'
import { useTranslation } from '@/i18n/use-translation'

type PetMatchModalProps = Pick<DialogProps, 'title' | 'body' | 'confirmLabel'> & {
  handlePetMatchModalDismiss: () => void
}

/** Tells a customer that a pet they described is among their own already. */
export const PetMatchModal = ({ handlePetMatchModalDismiss, ...texts }: PetMatchModalProps) => (
  <Dialog {...texts} id="pet-match" onConfirm={handlePetMatchModalDismiss} />
)

/** Opens it; `onDismiss` runs however the customer closes it. */
export const useTellPetMatch = () => {
  const modal = useModal()
  const { under } = useTranslation()
  return (body: 'body' | 'multiplePetsBody' = 'body', onDismiss?: () => void) => {
    const say = under('CreateHealthPlan.PetMatchModal')
    modal.open({
      animation: 'fadeIn',
      onModalDismiss: onDismiss,
      children: (
        <PetMatchModal
          title={say('title')}
          body={say(body)}
          confirmLabel={say('cta')}
          handlePetMatchModalDismiss={modal.dismiss}
        />
      ),
    })
  }
}
