import type { CustomerMessage } from '@/api/contract/communications'
import { MessageTile, MessageTileHero, type MessageTileProps } from '@/components/design-system'
import { useDismissMessageMutation } from '@/features/home/communications-api'
import { useOpenMessage } from '@/features/home/screens/home/hooks/use-open-message'
import { useTranslation } from '@/i18n/use-translation'
import { config } from '@/platform/config'

export const messageTypeMap = new Map<string, MessageTileProps['variant']>([
  ['Profile', 'pawprint'],
  ['Orders', 'pawprint'],
  ['Payments', 'large image'],
  ['Select', 'small image'],
  ['Join', 'large image'],
  ['Order', 'large image'],
])

export function Message({ message }: { message: CustomerMessage }) {
  const { t } = useTranslation()
  const openMessage = useOpenMessage()
  const [dismissMessage] = useDismissMessageMutation()
  const { messageType, title, image } = message
  const closing = {
    onClose: () => void dismissMessage(message.customerMessageId),
    closeAccessibilityLabel: t('Home.myNotifications.A11y.dismissNotification'),
  }
  if (messageType === 'Welcome') {
    const picture = image?.url ?? `${config.CDN_BASE_URL}images/tovenwick-logo-outline.png`
    return <MessageTileHero title={title} image={picture} {...closing} />
  }
  const variant = messageTypeMap.get(messageType)
  if (!variant) return null
  return (
    <MessageTile
      title={title}
      subTitle={message.body}
      buttonText={message.callToAction}
      onPress={() => openMessage(message.callToActionDestination)}
      theme={message.theme as MessageTileProps['theme']}
      imageUrl={image?.url}
      variant={variant}
      testID={`my-notifications-${messageType.toLowerCase()}`}
      {...closing}
    />
  )
}
