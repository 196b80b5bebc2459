import {
  mergeComponents,
  PortableText as Renderer,
  type PortableTextProps,
  type PortableTextReactComponents,
} from '@portabletext/react'

import type { PortableTextBlock } from '@/api/contract/content'

import { defaultBlockStyles } from './blocks'
import {
  DefaultHardBreak,
  DefaultUnknownBlockStyle,
  DefaultUnknownList,
  DefaultUnknownListItem,
  DefaultUnknownMark,
  DefaultUnknownType,
} from './fallbacks'
import { DefaultList, defaultListItems } from './lists'
import { defaultMarks } from './marks'

export const defaultComponents: PortableTextReactComponents = {
  types: {},
  block: defaultBlockStyles,
  marks: defaultMarks,
  list: DefaultList,
  listItem: defaultListItems,
  hardBreak: DefaultHardBreak,
  unknownType: DefaultUnknownType,
  unknownMark: DefaultUnknownMark,
  unknownList: DefaultUnknownList,
  unknownListItem: DefaultUnknownListItem,
  unknownBlockStyle: DefaultUnknownBlockStyle,
}

type Props = Omit<PortableTextProps, 'value'> & { value: PortableTextBlock[] }

/** Rich text from the content services. `components` replaces single ones of the app's own. */
export const PortableText = ({ components, ...props }: Props) => (
  <Renderer
    // A list within a list item would stand inside a text.
    listNestingMode="direct"
    // The fallbacks warn by themselves.
    onMissingComponent={false}
    {...props}
    components={components ? mergeComponents(defaultComponents, components) : defaultComponents}
  />
)
