import type { Tooltip } from '../types'

/** Cuts a text at its placeholders and puts the tooltips in their places. Unknown ones stay as they are. */
export const splitAtTooltips = (text: string, tooltips: Tooltip[]): (string | Tooltip)[] =>
  text
    .split(/(\{[^{}]*\})/)
    .map((piece) => tooltips.find(({ name }) => `{${name}}` === piece) ?? piece)
    .filter((piece) => typeof piece !== 'string' || (piece !== '' && !piece.includes('InlineImage')))
