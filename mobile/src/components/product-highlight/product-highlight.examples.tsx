import { ProductHighlight } from './product-highlight'

const words = { tickImage: 'Tick image' }

export default [
  {
    name: 'short, long, large',
    element: (
      <>
        <ProductHighlight text="Grain free" translationStrings={words} />
        <ProductHighlight
          text="Made with fresh salmon from sustainable British waters, gently steamed to keep the goodness in"
          translationStrings={words}
        />
        <ProductHighlight text="Vet approved" size="xxl" translationStrings={words} />
      </>
    ),
  },
]
