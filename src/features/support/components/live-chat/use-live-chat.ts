import { useGetLiveChatContentQuery, useGetLiveChatServiceTimesQuery } from '@/features/content/content-api'
import { useCtaDestination } from '@/features/content/use-cta-destination'

export const useLiveChat = () => {
  const { data: liveChatContent, isLoading: isLoadingContent } = useGetLiveChatContentQuery()
  const { data: serviceTimes, isLoading: isLoadingTimes } = useGetLiveChatServiceTimesQuery()
  const { handleButtonPress } = useCtaDestination()
  return {
    liveChatContent,
    liveChatServiceTimes: serviceTimes?.items,
    isLoading: isLoadingContent || isLoadingTimes,
    handleLiveChatPress: () => handleButtonPress(liveChatContent?.button.destination),
  }
}
