/*
 * Recasts the legal document as numbered sections made of text blocks, where a name in braces
 * refers to a bullet point or link listed beside that text.
 */
import type { CopyDocument, TermsSection } from '../../src/api/contract/content.ts'
import type { Documents } from './document.mts'
import { legalDocuments } from './legal.mts'

/** The account's own copy of the terms, with its links and points as named placeholders. */
const termsDocument = (): CopyDocument<TermsSection[]> => {
  // The defaults cover a missing document: the result is then one section with an empty title and
  // an empty paragraph.
  const { title: name = '', intro = '', sections = [] } = legalDocuments['terms-and-conditions'] ?? {}
  // The introduction becomes a section too and takes sortOrder 1, so the first real section has 2.
  const head = { id: 'top', title: name, paragraphs: [intro], points: undefined }
  return {
    items: [head, ...sections].map(({ id, title, paragraphs, points = [] }, index) => {
      // Counting starts anew in each section. The second point is named "point2" and its text
      // block is "{point2}"; the two must match.
      const bulletPoints = points.map((value, point) => ({ name: `point${point + 1}`, value }))
      const isContact = id === 'contact'
      return {
        title,
        sortOrder: index + 1,
        sectionId: id,
        termsAndConditionsItems: [
          ...paragraphs.map((text) => ({ textBlocks: [text] })),
          ...bulletPoints.map((point) => ({ textBlocks: [`{${point.name}}`], bulletPoints: [point] })),
          ...(isContact
            ? [
                {
                  textBlocks: ['Returns are explained under {returns}.'],
                  hyperlinks: [{ name: 'returns', title: 'Returns and refunds', value: '#returns' }],
                },
              ]
            : []),
        ],
      }
    }),
  }
}

export const termsCopy: Documents = { TermsAndConditions: termsDocument }
