import { useEffect, useEffectEvent, useRef } from 'react'

import { Button, Stack, Text, View } from 'pellory'

import { returnChannel } from '../config/payment-return.web'
import type { ApprovalPageProps } from './types'

const risingTime = 500

const openWindow = (uri: string) => window.open(uri, 'approval', 'popup,width=480,height=720')

/** The page's window is opened once, then brought to the front: to load it again would lose what was done in it. */
const useApprovalWindow = (uri: string) => {
  const opened = useRef<Window>(null)
  const show = () => {
    if (opened.current && !opened.current.closed) opened.current.focus()
    else opened.current = openWindow(uri)
  }
  useEffect(() => {
    // A new window stops the sheet that is still rising here. The press that led here stays recent enough for most
    // browsers to open one; elsewhere the button does.
    const timer = setTimeout(() => {
      opened.current ??= openWindow(uri)
    }, risingTime)
    const close = () => opened.current?.close()
    // Nobody would hear of what is approved once this page is gone.
    window.addEventListener('pagehide', close)
    return () => {
      clearTimeout(timer)
      window.removeEventListener('pagehide', close)
      close()
      opened.current = null
    }
  }, [uri])
  return show
}

/** A page on which something is approved, and which refuses to stand in the frame of another one. */
export function ApprovalPage({ uri, onAddress, words, style, testID }: ApprovalPageProps) {
  const show = useApprovalWindow(uri)
  const tellAddress = useEffectEvent((address: string) => onAddress?.(address))
  useEffect(() => {
    const channel = new BroadcastChannel(returnChannel)
    channel.onmessage = ({ data }: MessageEvent<unknown>) => {
      if (typeof data === 'string') tellAddress(data)
    }
    return () => channel.close()
  }, [])

  return (
    <View style={style} testID={testID}>
      <View flex center padding="xl">
        <Stack spacing="xl">
          <Text textAlign="center">{words.explanation}</Text>
          <Button label={words.open} onPress={show} />
        </Stack>
      </View>
    </View>
  )
}
