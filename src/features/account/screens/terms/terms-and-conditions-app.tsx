import { useRef } from 'react'
import { FlatList } from 'react-native'

import type { TermsSection } from '@/api/contract/content'
import { colours, Skeleton, Text, View, type SkeletonBox } from '@/components/design-system'
import { ErrorMessage } from '@/components/error-message/error-message'
import { constructStaticTextBlock } from '@/components/static-text/construct-static-text-block'
import { useGetTermsAndConditionsContentQuery } from '@/features/content/content-api'
import { openPage } from '@/navigation/ways-out'

const termsAndConditionsSkeleton: SkeletonBox[] = [
  { width: '90%', height: 50, marginVertical: 12, alignSelf: 'center' },
  ...Array.from({ length: 20 }, (): SkeletonBox => ({ width: '85%', height: 24, margin: 12 })),
]

type SectionProps = { section: TermsSection; isHead: boolean; onLinkPress: (value: string) => void }

const Section = ({ section, isHead, onLinkPress }: SectionProps) => (
  <View column="form" paddingHorizontal="lg" paddingBottom="xxl" gap="md">
    {section.title ? (
      <Text
        type={isHead ? 'brand' : undefined}
        variant={isHead ? 'heading_2' : 'heading_3'}
        textAlign={isHead ? 'center' : undefined}
        accessibilityRole="header"
      >
        {section.title}
      </Text>
    ) : null}
    {(section.termsAndConditionsItems ?? []).map(
      ({ textBlocks = [], hyperlinks = [], bulletPoints = [] }, index) => (
        <Text key={index}>
          {textBlocks.flatMap((text) =>
            constructStaticTextBlock(text, hyperlinks, bulletPoints, onLinkPress),
          )}
        </Text>
      ),
    )}
  </View>
)

/** The app's terms. Their links open a web page or lead to another section. */
export function TermsAndConditionsApp() {
  const list = useRef<FlatList<TermsSection>>(null)
  const { data, isLoading, isError } = useGetTermsAndConditionsContentQuery()
  const sections = [...(data?.items ?? [])].sort((a, b) => a.sortOrder - b.sortOrder)

  const followLink = (value: string) => {
    if (value.startsWith('https://')) openPage(value)
    else if (value.includes('#')) {
      const index = sections.findIndex(({ sectionId }) => sectionId === value.replace('#', ''))
      if (index >= 0) list.current?.scrollToIndex({ index, animated: true })
    }
  }

  if (isLoading)
    return <Skeleton isLoading layout={termsAndConditionsSkeleton} containerStyle={{ flex: 1 }} />
  if (isError) return <ErrorMessage />
  return (
    <FlatList
      ref={list}
      data={sections}
      keyExtractor={({ sectionId }) => sectionId}
      // A link may lead to any section, so all of them have to be laid out.
      initialNumToRender={sections.length}
      style={{ backgroundColor: colours.neutral.white.value }}
      contentContainerStyle={{ paddingTop: 24 }}
      renderItem={({ item, index }) => (
        <Section section={item} isHead={index === 0} onLinkPress={followLink} />
      )}
    />
  )
}
