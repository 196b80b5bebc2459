type FrequencyOptions = { frequency: number; frequencyType: string; shouldLowercaseLabel?: boolean }

/** "Every month", "Every 6 weeks". */
export function generateFrequencyString({
  frequency,
  frequencyType,
  shouldLowercaseLabel,
}: FrequencyOptions) {
  const unit = frequencyType.toLowerCase().replace(/s$/, '')
  const label = frequency === 1 ? `Every ${unit}` : `Every ${frequency} ${unit}s`
  return shouldLowercaseLabel ? label.toLowerCase() : label
}
