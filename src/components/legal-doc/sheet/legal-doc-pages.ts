import { config } from '@/platform/config'

import type { LegalDocType } from '../use-legal-doc-web-view'

export type LegalDocPayload = { docType: LegalDocType; pageAnchor?: string }

const paths: Record<LegalDocType, string> = {
  'App Terms and Conditions': 'cta-testing',
  'Terms and Conditions': 'terms-and-conditions',
  'Privacy Policy': 'privacy-policy',
  'Tovenwick Club Terms and Conditions': 'tovenwick-club-terms-and-conditions',
}

export const addressOf = ({ docType, pageAnchor }: LegalDocPayload) =>
  `${config.WEB_BASE_URL}${paths[docType]}?fromApp=true${pageAnchor ? `#${pageAnchor}` : ''}`

export const removeParamsAndFragments = (address: string) => address.split(/[?#]/, 1)[0] ?? ''

/** The site may ask for a sign-in before it shows a document. */
const isSignInPage = ({ origin, href, pathname }: URL) => {
  const site = new URL(config.WEB_BASE_URL)
  const service = new URL(config.MSAL_AUTHORITY_URL)
  if (pathname.split('/').includes('.auth')) return [site.origin, service.origin].includes(origin)
  // A service that lives on the site's own host is told by its folder.
  return origin === service.origin && (origin !== site.origin || href.startsWith(new URL('.', service).href))
}

const read = (address: string) => {
  try {
    return new URL(address)
  } catch {
    return undefined
  }
}

const outsideSchemes = ['https:', 'http:', 'mailto:', 'tel:']

/** Whether a page that the web view comes to belongs in the browser. */
export const isOutside = (address: string, documentAddress: string) => {
  if (removeParamsAndFragments(address) === removeParamsAndFragments(documentAddress)) return false
  const page = read(address)
  return page !== undefined && outsideSchemes.includes(page.protocol) && !isSignInPage(page)
}
