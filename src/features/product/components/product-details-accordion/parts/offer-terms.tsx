import type { OfferTerms as Terms } from '@/api/contract/product'
import { Stack, Text, TextLink } from '@/components/design-system'
import { HTMLText } from '@/components/html-text/html-text'
import { useTranslation } from '@/i18n/use-translation'
import { openSheet } from '@/navigation/ways-out'

const showTerms = () => {
  const payload = {
    docType: 'Terms and Conditions',
    pageAnchor: 'promotions-vouchers-competitions',
  } as const
  openSheet('legal-doc-webview-sheet', { payload })
}

export function OfferTerms({ terms }: { terms: Terms[] }) {
  const { t } = useTranslation()
  return (
    <Stack spacing="lg">
      {terms.map(({ header, body }) => (
        <Stack key={header} spacing="xs" testID="terms-and-conditions-section">
          <Text bold>{header}</Text>
          {body.map((text, index) => (
            <HTMLText key={index} text={text} />
          ))}
        </Stack>
      ))}
      <TextLink testID="offer-terms-and-conditions-link" onPress={showTerms}>
        {t('ProductDetails.accordion.viewTermsAndConditions')}
      </TextLink>
    </Stack>
  )
}
