import { generateFrequencyString } from '@/components/design-system'

type Intervals = { frequencies?: number[] | null; frequencyType?: string | null }

/** The delivery intervals of a variant as entries of a picker. */
export const generateFrequencyData = ({ frequencies, frequencyType }: Intervals) =>
  frequencies && frequencyType && frequencyType !== 'Unknown'
    ? frequencies.map((value) => ({
        label: generateFrequencyString({ frequency: value, frequencyType }),
        value,
      }))
    : []
