import type { ReactNode } from 'react'

// The circle is 90% of the square, 8 points below its top; around it the picture keeps 44% of its strength.
const circle = 'radial-gradient(ellipse 45% 45% at 50% calc(45% + 8px), #000 99.5%, rgba(0, 0, 0, 0.44) 100%)'

/** Shows its children fully inside a circle and faintly around it. */
export const RoundMask = ({ children }: { children: ReactNode }) => (
  <div
    style={{
      display: 'flex',
      flexDirection: 'column',
      height: '100%',
      maskImage: circle,
      WebkitMaskImage: circle,
    }}
  >
    {children}
  </div>
)
