import { device } from '@/platform/device'
import { settings } from '@/settings'
import { useUpdateLabel } from '@/shell/updates/AppVersionInfo'
import { CodepushDownloadIndicator } from '@/shell/updates/CodepushDownloadIndicator'
import { Text, View } from '@/uikit2'

/** The version of the app, at the end of the menu. */
export function AppVersionInfo() {
  const label = useUpdateLabel()
  return (
    <View flexDirection="column" paddingX={20} paddingY={16} style={aboveTheButtons}>
      <Text size="micro" colorScheme="secondary">
        {`${new Date().getFullYear()} © ${settings.COMPANY_NAME}`}
      </Text>
      <Text size="micro" colorScheme="secondary">
        {`${device.readableVersion} - ${label}`}
      </Text>
      <CodepushDownloadIndicator />
    </View>
  )
}

const aboveTheButtons = { marginBottom: 80 }
