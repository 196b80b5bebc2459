/*
 * Stands in where the renderer finds no component for a piece of content. The fallbacks for
 * unknown content warn in the console, then keep what they can: marks and lists show their
 * children plainly, while blocks and list items borrow a default component. An unknown type has no
 * children to show, so only its hidden warning is drawn.
 */
import type { PortableTextReactComponents } from '@portabletext/react'
import { View } from 'react-native'

import { Text } from '@/components/design-system'

import { DefaultBlock } from './blocks'
import { defaultListItems } from './lists'
import { utilityStyles } from './styles'

/** Tells the developer that the content holds something the app can't draw. */
const warn = (what: string, name: string, group: string, please = 'please ') => {
  // An empty `please` drops that word, as the block type's warning does.
  const warning = `Unknown ${what} "${name}", ${please}specify a component for it in the \`components.${group}\` prop`
  // oxlint-disable-next-line no-console -- meant for developers only
  console.warn(warning)
  // Returned so that a caller can also draw the text.
  return warning
}

export const DefaultHardBreak = () => <Text>{'\n'}</Text>

export const DefaultUnknownType: PortableTextReactComponents['unknownType'] = ({ value }) => (
  <Text style={utilityStyles.hidden}>{warn('block type', value._type, 'types', '')}</Text>
)

export const DefaultUnknownMark: PortableTextReactComponents['unknownMark'] = ({ markType, children }) => {
  warn('mark type', markType ?? '', 'marks')
  return <Text>{children}</Text>
}

export const DefaultUnknownBlockStyle: PortableTextReactComponents['unknownBlockStyle'] = (props) => {
  warn('block style', props.value.style ?? 'unknown', 'block')
  return <DefaultBlock {...props} value={{ ...props.value, style: 'normal' }} />
}

export const DefaultUnknownList: PortableTextReactComponents['unknownList'] = ({ value, children }) => {
  warn('list style', value.listItem, 'list')
  return <View>{children}</View>
}

export const DefaultUnknownListItem: PortableTextReactComponents['unknownListItem'] = (props) => {
  warn('list item style', props.value.listItem ?? 'bullet', 'listItem')
  // The bullet needs no position, so it suits an item whose kind is unknown.
  const Bullet = defaultListItems.bullet
  return <Bullet {...props} />
}
