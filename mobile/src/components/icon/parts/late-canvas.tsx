/*
 * Finds the shapes of a late icon by name, paints them and passes them to `Canvas`.
 */
import { Canvas } from './canvas'
import type { CanvasProps } from './canvas-props'
import { lateDrawings } from './late-drawings'
import { lateGlyphs } from './late-glyphs'
import { paint } from './paint'

type LateCanvasProps = Omit<CanvasProps, 'shapes'> & { name: string; color?: string }

/**
 * A name in neither table yields an empty list, so the canvas stays blank. Drawings are spread
 * last and win over a glyph of the same name.
 */
const all: Partial<Record<string, Parameters<typeof paint>[0]>> = { ...lateGlyphs, ...lateDrawings }

/** Draws an icon that isn't part of the first load. */
const LateCanvas = ({ name, color, ...props }: LateCanvasProps) => (
  <Canvas {...props} shapes={paint(all[name] ?? [], color)} />
)

export default LateCanvas
