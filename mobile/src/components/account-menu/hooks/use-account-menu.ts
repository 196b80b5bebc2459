import { useState } from 'react'

import { useCloseOnBack } from '../../../hooks/use-close-on-back'

/** Whether the menu is open, and what its presses do. */
export function useAccountMenu<Entry>({ onSelect }: { onSelect: (entry: Entry) => void }) {
  const [isExpanded, setIsExpanded] = useState(false)
  const handleClose = () => setIsExpanded(false)
  useCloseOnBack(isExpanded, handleClose)
  return {
    isExpanded,
    handleHeaderPress: () => setIsExpanded(!isExpanded),
    handleClose,
    handleMenuItemOnPress: (entry: Entry) => {
      setIsExpanded(false)
      onSelect(entry)
    },
  }
}
