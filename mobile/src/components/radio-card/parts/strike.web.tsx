import { colours } from '../../../tokens/colours'

/** A line from corner to corner of the box it lies in. */
export const Strike = () => (
  <svg
    aria-hidden
    style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', pointerEvents: 'none' }}
  >
    <line x1="0" y1="100%" x2="100%" y2="0" stroke={colours.neutral.smoke.value} strokeWidth={1.5} />
  </svg>
)
