import { registerRootComponent } from 'expo'
import { createElement } from 'react'
import { Gallery } from './gallery'

const only = new URLSearchParams(globalThis.location?.search).get('only')?.split(',')

registerRootComponent(() => createElement(Gallery, { only }))
