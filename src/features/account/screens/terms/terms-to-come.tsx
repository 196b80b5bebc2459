import { ComingSoon } from '@/components/coming-soon/coming-soon'
import { View } from '@/components/design-system'

/** The retailer's and the club's terms are shown in the sheet of legal documents; these pages wait for their text. */
const TermsToCome = () => (
  <View height={200} marginTop="jumbo">
    <ComingSoon />
  </View>
)

export { TermsToCome as TermsAndConditionsTovenwick, TermsToCome as TermsAndConditionsVipClub }
