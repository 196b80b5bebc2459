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
  const { backgroundXOffset, backgroundYOffset } = placeBackground(image, focalPoint, 400)
  expect([backgroundXOffset, backgroundYOffset]).toEqual([x, 0])
})
