import { useEffect, useState } from 'react'
import { device } from '@/platform/device'
import { overTheAir } from '@/platform/overTheAir'
import { Text, View } from '@/uikit'
import { CodepushDownloadIndicator } from './CodepushDownloadIndicator'

/** Shows the app's version at the end of a menu. */
export function AppVersionInfo() {
  const label = useUpdateLabel()
  return (
    <View flexDirection="column">
      <Text size="xmicro" colorScheme="secondary">{`${new Date().getFullYear()} Lorvanta`}</Text>
      <Text size="xmicro" colorScheme="secondary">
        {`${device.readableVersion} - ${label}`}
      </Text>
      <CodepushDownloadIndicator />
    </View>
  )
}

/**
 * The label of the running over-the-air update. Empty while it is being read, "unknown" if the app runs the version
 * from the store, and "v0" after an error.
 */
export function useUpdateLabel() {
  const [label, setLabel] = useState('')
  useEffect(() => {
    overTheAir.metadata().then(
      update => setLabel(update?.label ?? 'unknown'),
      () => setLabel('v0'),
    )
  }, [])
  return label
}
