export type TimeBarProps = { colour: string; duration: number }
