import { useEffect, useRef, useState, type ComponentRef } from 'react'
import { Animated, PanResponder, type GestureResponderEvent, type View } from 'react-native'

import { keepTouches } from './keep-touches'

const most = 4
const doubleTapScale = 2.5
const doubleTapTime = 300

type Place = { scale: number; x: number; y: number }
type Grip = { x: number; y: number; spread: number }

const whole: Place = { scale: 1, x: 0, y: 0 }

/** Where the fingers are: their middle and how far they are apart. */
function gripOf({ nativeEvent }: GestureResponderEvent): Grip {
  const touches = nativeEvent.touches?.length ? nativeEvent.touches : [nativeEvent]
  const [a, b = a] = touches
  if (!a || !b) return { x: 0, y: 0, spread: 0 }
  return {
    x: (a.pageX + b.pageX) / 2,
    y: (a.pageY + b.pageY) / 2,
    spread: Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY),
  }
}

function createZoom(onZoomed: (zoomed: boolean) => void) {
  const values = { scale: new Animated.Value(1), x: new Animated.Value(0), y: new Animated.Value(0) }
  const size = { width: 0, height: 0 }
  let place = whole
  let grip: Grip | undefined
  let fingers = 0
  let tappedAt = 0

  const put = (next: Place) => {
    const scale = Math.max(1, Math.min(next.scale, most))
    const within = (shift: number, side: number) => {
      const room = (side * (scale - 1)) / 2
      return Math.max(-room, Math.min(shift, room))
    }
    place = { scale, x: within(next.x, size.width), y: within(next.y, size.height) }
    values.scale.setValue(place.scale)
    values.x.setValue(place.x)
    values.y.setValue(place.y)
    onZoomed(scale > 1)
  }
  const takes = (event: GestureResponderEvent) => place.scale > 1 || event.nativeEvent.touches?.length === 2

  const responder = PanResponder.create({
    onMoveShouldSetPanResponderCapture: takes,
    onStartShouldSetPanResponderCapture: (event) => event.nativeEvent.touches?.length === 2,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: () => {
      grip = undefined
    },
    onPanResponderMove: (event) => {
      const now = gripOf(event)
      const count = event.nativeEvent.touches?.length ?? 1
      // A finger that comes or goes starts a new grip, or the picture would jump.
      if (grip && count === fingers)
        put({
          scale: place.scale * (grip.spread && now.spread ? now.spread / grip.spread : 1),
          x: place.x + now.x - grip.x,
          y: place.y + now.y - grip.y,
        })
      grip = now
      fingers = count
    },
  })
  return {
    values,
    size,
    handlers: responder.panHandlers,
    /** A second tap soon after the first. */
    tap: () => {
      const now = Date.now()
      const second = now - tappedAt < doubleTapTime
      tappedAt = second ? 0 : now
      if (second) put(place.scale > 1 ? whole : { ...whole, scale: doubleTapScale })
    },
  }
}

export function useZoom(holdRow?: (held: boolean) => void) {
  const box = useRef<ComponentRef<typeof View>>(null)
  const [zoomed, setZoomed] = useState(false)
  const [zoom] = useState(() => createZoom(setZoomed))
  useEffect(() => keepTouches(box.current, zoomed, holdRow), [zoomed, holdRow])
  const { scale, x, y } = zoom.values
  return {
    box,
    zoomed,
    tap: zoom.tap,
    handlers: zoom.handlers,
    onLayout: ({ nativeEvent }: { nativeEvent: { layout: { width: number; height: number } } }) =>
      Object.assign(zoom.size, nativeEvent.layout),
    transform: [{ translateX: x }, { translateY: y }, { scale }],
  }
}
