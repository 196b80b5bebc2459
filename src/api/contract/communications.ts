export interface CustomerMessage {
  customerMessageId: string
  messageType: string
  title: string
  body: string
  image?: { url: string }
  callToAction: string
  callToActionDestination: string
  theme: string
  sortOrderIndex: number
}
