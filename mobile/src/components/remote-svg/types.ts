export type RemoteSvgProps = { uri: string; size: number }
