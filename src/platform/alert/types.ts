export type BlockingAlertProps = { title: string; message: string; buttonTitle: string; onPress: () => void }
