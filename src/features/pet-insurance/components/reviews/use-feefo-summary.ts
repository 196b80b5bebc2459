import { useEffect, useState } from 'react'

import { REVIEWS_URL } from '@/platform/config/insurance-links'

/** What the review service says of a merchant, as far as it is read here. */
type FeefoSummaryResponse = {
  rating?: { rating?: number; max?: number; service?: { count?: number } }
  merchant?: { review_url?: string }
}

const address = `${REVIEWS_URL}api/20/reviews/summary/service?merchant_identifier=pet-plan-pet-plan`

const patience = 60_000

/** An outside service: it is asked without the app's own headers, and whatever goes wrong leaves no summary. */
export const useFeefoSummary = () => {
  const [answer, setAnswer] = useState<{ summary?: FeefoSummaryResponse | null }>()
  useEffect(() => {
    const leaving = new AbortController()
    const read = async () => {
      const response = await fetch(address, { signal: leaving.signal })
      return (await response.json()) as FeefoSummaryResponse | null
    }
    read().then(
      (summary) => setAnswer({ summary }),
      () => leaving.signal.aborted || setAnswer({}),
    )
    // Phones wait for an answer without end.
    const timer = setTimeout(() => setAnswer((found) => found ?? {}), patience)
    return () => {
      clearTimeout(timer)
      leaving.abort()
    }
  }, [])
  const { rating, merchant } = answer?.summary ?? {}
  return {
    isLoading: !answer,
    rating: rating?.rating ?? 0,
    maxRating: rating?.max ?? 0,
    reviewsCount: rating?.service?.count ?? 0,
    reviewUrl: merchant?.review_url ?? '',
  }
}
