export type PetDrawingProps = { width?: number; height?: number; pointerEvents?: 'none' }
