import { useState } from 'react'

/** Whether the menu is open, and what its presses do. */
export function useAccountMenu<Entry>({ onSelect }: { onSelect: (entry: Entry) => void }) {
  const [isExpanded, setIsExpanded] = useState(false)
  return {
    isExpanded,
    handleHeaderPress: () => setIsExpanded(!isExpanded),
    handleClose: () => setIsExpanded(false),
    handleMenuItemOnPress: (entry: Entry) => {
      setIsExpanded(false)
      onSelect(entry)
    },
  }
}
