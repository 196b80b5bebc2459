import type * as Library from '@testing-library/react-native'

import { library } from './app'
import { phone } from './phone'

/** The words on the screen, or those for screen readers. */
type Name = string | RegExp
type Element = Library.RenderResult['container']

const all = (name: Name) => {
  const { screen } = library()
  return [...screen.queryAllByText(name), ...screen.queryAllByLabelText(name)]
}

const words = () =>
  library()
    .screen.queryAllByText(/./)
    .map(({ children }) => children.filter((child) => typeof child === 'string').join(''))

/** Of several, the one drawn last: it lies on top. */
const find = (name: Name) => {
  const found = all(name).at(-1)
  if (!found) throw new Error(`Nobody sees ${String(name)}`)
  return found
}

/** Turns of a second each. Once a journey has failed, the next ones on the same phone needn't wait for long. */
let patience = 100

/**
 * Waits by turns, not by the clock: compiling a screen for the first time, or a busy machine, may halt everything
 * for longer than any limit, but only for one turn.
 */
const patiently = async <T>(look: () => T) => {
  // The journey's line is gone from the stack once there was something to wait for.
  const { stack = '' } = new Error()
  for (let turn = 1; ; turn++)
    try {
      return await library().waitFor(look, { timeout: 1000 })
    } catch (error) {
      if (turn < patience) continue
      patience = 10
      const { message } = error as Error
      const failure = new Error(`${message}\nOn the screen: ${words().join(' | ')}`)
      failure.stack = stack.replace('Error', failure.message)
      throw failure
    }
}

const isDisabled = (element: Element | null): boolean =>
  element !== null &&
  (Boolean(element.props['aria-disabled'] ?? element.props.accessibilityState?.disabled) ||
    isDisabled(element.parent))

const edges = ['top', 'right', 'bottom', 'left']

const styleOf = ({ props }: Element) => {
  const { StyleSheet } = require('react-native') as typeof import('react-native')
  return (StyleSheet.flatten(props.style as object) ?? {}) as Record<string, unknown>
}

const isElement = (child: Element | string): child is Element => typeof child !== 'string'

/** Whether a layer takes every touch of the box that it stands in. */
const coversItsBox = (layer: Element): boolean => {
  const style = styleOf(layer)
  const fills = style.inset === 0 || style.height === '100%' || edges.every((edge) => style[edge] === 0)
  // One that can't be seen belongs to what is seen beneath it.
  if (style.position !== 'absolute' || !fills || style.opacity === 0) return false
  const touches: unknown = style.pointerEvents ?? layer.props.pointerEvents ?? 'auto'
  return touches === 'box-none' ? layer.children.filter(isElement).some(coversItsBox) : touches === 'auto'
}

/** Whether a layer lies over it: one that was drawn later, or is lifted above it. */
const isCovered = (element: Element): boolean => {
  const { parent } = element
  if (!parent) return false
  const siblings = parent.children.filter(isElement)
  const height = (sibling: Element) => Number(styleOf(sibling).zIndex ?? 0) + siblings.indexOf(sibling) / 1000
  return (
    siblings.some((sibling) => height(sibling) > height(element) && coversItsBox(sibling)) ||
    isCovered(parent)
  )
}

/** Whether the press only puts the keyboard away, as in lists that aren't told to let it through. */
const isLostToKeyboard = (element: Element): boolean => {
  const { parent } = element
  if (!parent || !phone.typingIn || !all(phone.typingIn).length) return false
  const isTold = /^(handled|always)$/.test(String(parent.props.keyboardShouldPersistTaps))
  return (parent.type === 'RCTScrollView' && !isTold) || isLostToKeyboard(parent)
}

export const until = (condition: () => boolean | Promise<boolean>) =>
  patiently(async () => expect(await condition()).toBe(true))

export const see = (name: Name) => patiently(() => find(name))

export const isGone = (name: Name) =>
  patiently(() => {
    if (all(name).length) throw new Error(`${String(name)} is still there`)
  })

/** Presses as soon as that does something. */
export const press = async (name: Name) => {
  const button = await patiently(() => {
    find(name)
    if (phone.isLaunching) throw new Error('The launch screen covers the app')
    const free = all(name).filter((element) => !isCovered(element))
    if (!free.length) throw new Error(`${String(name)} lies under something else`)
    const enabled = free.filter((element) => !isDisabled(element)).at(-1)
    if (!enabled) throw new Error(`${String(name)} can't be pressed`)
    return enabled
  })
  if (isLostToKeyboard(button)) throw new Error(`A press on ${String(name)} only puts the keyboard away`)
  await library().fireEvent.press(button)
}

/** Moves a finger up or down over what scrolls. A gesture around it that waits for such moves takes them away. */
export const scroll = (name: Name) =>
  patiently(() => {
    find(name)
    const isInTheWay = Array.from(phone.gestures.values()).some(
      ({ enabled = true, activeOffsetYStart, activeOffsetYEnd }) =>
        enabled && (activeOffsetYStart ?? activeOffsetYEnd) !== undefined,
    )
    if (isInTheWay) throw new Error(`${String(name)} can't be scrolled`)
  })

export const type = async (field: Name, text: string) => {
  const { fireEvent } = library()
  await fireEvent(await see(field), 'focus')
  phone.typingIn = field
  await fireEvent.changeText(await see(field), text)
}

/** Types, then presses the keyboard's own button. */
export const enter = async (field: Name, text: string) => {
  await type(field, text)
  phone.typingIn = undefined
  await library().fireEvent(await see(field), 'submitEditing', { nativeEvent: { text } })
}

/** Moves a finger sideways over what follows it, by the test id of its gesture. */
export const drag = (gesture: string, distance: number) =>
  library().act(async () => {
    const { fireGestureHandler, getByGestureTestId } =
      require('react-native-gesture-handler/jest-utils') as typeof import('react-native-gesture-handler/jest-utils')
    fireGestureHandler(getByGestureTestId(gesture), [{ translationX: 0 }, { translationX: distance }])
  })

type Picker = { items?: { label: string; value?: unknown }[] }

/** Chooses from the system's own list, which a field opens: a wheel with a "Done" on iOS, a dialog on Android. */
export const choose = async (field: Name, label: string) => {
  await press(field)
  const { fireEvent, screen } = library()
  const isPicker = ({ props }: Element) =>
    (props as Picker).items?.some((item) => item.label === label) === true
  const picker = screen.container.queryAll(isPicker)[0]
  if (!picker) throw new Error(`Nothing offers "${label}"`)
  const { items = [] } = picker.props as Picker
  const index = items.findIndex((item) => item.label === label)
  if (process.env.EXPO_OS === 'android')
    return fireEvent(picker, 'select', { nativeEvent: { position: index } })
  await fireEvent(picker, 'change', { nativeEvent: { newValue: items[index]?.value, newIndex: index } })
  return press('Done')
}

/** The menu at the side stays hidden in tests, since nothing slides. */
export const chooseFromMenu = async (name: Name) => {
  const { fireEvent, screen } = library()
  await press(/Open side menu/)
  await fireEvent.press(screen.getByText(name, { includeHiddenElements: true }))
}
