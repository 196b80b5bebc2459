import { useState } from 'react'

import type { CommonQuestionsContent } from '@/features/content/support-mappers'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

export type CommonQuestionsInput = { data: CommonQuestionsContent }

export const useCommonQuestions = ({ data }: CommonQuestionsInput) => {
  const { t } = useTranslation()
  const open = useOpen()
  const categories = data.accordionItemCategories
  const [chosen, setChosen] = useState(categories[0]?.title)
  // Editors may have renamed the chosen one meanwhile.
  const category = categories.find(({ title }) => title === chosen) ?? categories[0]
  const { calloutTitle, calloutDescription, calloutButtonLabel, calloutPath } = category ?? {}
  return {
    t,
    selectedMenuItem: category?.title,
    supportCategoryNames: categories.map(({ title }) => title),
    accordionElements:
      category?.sections.find(({ title }) => title === 'Common questions')?.accordionElements ?? [],
    cta: { calloutTitle, calloutDescription, calloutButtonLabel, calloutPath },
    handleSelectCategory: setChosen,
    handleMoreHelpPress: () => {
      if (calloutPath) open('SupportCategory', { supportCategory: calloutPath })
    },
  }
}
