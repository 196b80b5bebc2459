import { useEffect, useLayoutEffect, useRef, useState, type ComponentRef, type Ref } from 'react'
import { StyleSheet, Text, type LayoutChangeEvent, type TextProps, type TextStyle } from 'react-native'

type Props = TextProps & { ref?: Ref<ComponentRef<typeof Text>> }

const smallest = 0.6

/** A browser can't shrink a text into its lines, so this draws it smaller step by step. */
function FittedText({ style, ref, onLayout, ...props }: Props) {
  const host = useRef<ComponentRef<typeof Text>>(null)
  const [width, setWidth] = useState(0)
  const [scale, setScale] = useState(1)
  const [fontLoads, setFontLoads] = useState(0)

  // The typeface may arrive after the text and be wider than its stand-in.
  useEffect(() => {
    const measureAgain = () => setFontLoads((count) => count + 1)
    document.fonts?.addEventListener('loadingdone', measureAgain)
    return () => document.fonts?.removeEventListener('loadingdone', measureAgain)
  }, [])

  useLayoutEffect(() => {
    const element: unknown = host.current
    if (element instanceof HTMLElement && scale > smallest && element.scrollHeight > element.clientHeight + 1)
      setScale(scale - 0.05)
  }, [scale, width, fontLoads, props.children])

  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {}
  const scaled = { fontSize: `calc(${fontSize} * ${scale})`, lineHeight: `calc(${lineHeight} * ${scale})` }
  const setHost = (element: ComponentRef<typeof Text> | null) => {
    host.current = element
    if (typeof ref === 'function') ref(element)
    else if (ref) ref.current = element
  }
  const measure = (event: LayoutChangeEvent) => {
    onLayout?.(event)
    const now = event.nativeEvent.layout.width
    if (now === width) return
    setWidth(now)
    setScale(1)
  }
  return <Text {...props} ref={setHost} onLayout={measure} style={[style, scale < 1 && (scaled as object)]} />
}

/** A size in rem, which grows with the browser's text size no further than the multiplier allows. */
const capped = (size: unknown, most: number) =>
  typeof size === 'string' && size.endsWith('rem')
    ? `min(${size}, ${Number.parseFloat(size) * 16 * most}px)`
    : size

function cap(style: TextProps['style'], most: number) {
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {}
  return { fontSize: capped(fontSize, most), lineHeight: capped(lineHeight, most) } as TextStyle
}

export function PlatformText({ adjustsFontSizeToFit, maxFontSizeMultiplier, style, ...props }: Props) {
  const Drawn = adjustsFontSizeToFit ? FittedText : Text
  return (
    <Drawn {...props} style={maxFontSizeMultiplier ? [style, cap(style, maxFontSizeMultiplier)] : style} />
  )
}
