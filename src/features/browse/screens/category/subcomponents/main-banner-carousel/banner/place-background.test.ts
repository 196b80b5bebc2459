import { placeBackground } from './place-background'

test.each([
  [{ width: 1600, height: 1000 }, 'center center', -200],
  [{ width: 1600, height: 1000 }, undefined, -200],
  [{ width: 1600, height: 1000 }, 'top right', -400],
  [{ width: 1600, height: 1000 }, 'bottom left', 0],
  [{ width: 1600, height: 1000 }, 'top', 0],
  [{ width: 200, height: 500 }, 'center center', 100],
  [{ height: 500 }, 'center right', 0],
])('%o at "%s" starts at %i', (image, focalPoint, x) => {
  expect(placeBackground(image, focalPoint, 400).backgroundXOffset).toBe(x)
})

test('a large window that is wider than the picture is covered too', () => {
  expect(placeBackground({ width: 750, height: 500 }, 'center center', 1500)).toEqual({
    scaledDimensions: { width: 1500, height: 1000 },
    backgroundXOffset: 0,
    backgroundYOffset: -250,
  })
})
