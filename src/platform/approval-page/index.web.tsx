import { useEffect, useEffectEvent } from 'react'

import { Button, Stack, Text, View } from 'pellory'

import { returnChannel } from '../config/payment-return.web'
import type { ApprovalPageProps } from './types'

const risingTime = 500

/** Under one name, so that a second press brings the same window to the front. */
const openWindow = (uri: string) => window.open(uri, 'approval', 'popup,width=480,height=720')

/** A page on which something is approved, and which refuses to stand in the frame of another one. */
export function ApprovalPage({ uri, onAddress, words, style, testID }: ApprovalPageProps) {
  const tellAddress = useEffectEvent((address: string) => onAddress?.(address))
  useEffect(() => {
    const channel = new BroadcastChannel(returnChannel)
    channel.onmessage = ({ data }: MessageEvent<unknown>) => {
      if (typeof data === 'string') tellAddress(data)
    }
    // A new window stops the sheet that is still rising here. The press that led here stays recent enough for most
    // browsers to open one; elsewhere the button below does.
    let opened: Window | null = null
    const timer = setTimeout(() => {
      opened = openWindow(uri)
    }, risingTime)
    return () => {
      clearTimeout(timer)
      channel.close()
      opened?.close()
    }
  }, [uri])

  return (
    <View style={style} testID={testID}>
      <View flex center padding="xl">
        <Stack spacing="xl">
          <Text textAlign="center">{words.explanation}</Text>
          <Button label={words.open} onPress={() => openWindow(uri)} />
        </Stack>
      </View>
    </View>
  )
}
