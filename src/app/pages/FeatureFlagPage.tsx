import { useState } from 'react'
import { ScrollView } from 'react-native'
import { setString } from '@/core/data/store'
import { device } from '@/platform/device'
import { overTheAir } from '@/platform/overTheAir'
import { settings } from '@/settings'
import { useFeature } from '@/shell/flags'
import { Button, Switch, Text, View } from '@/uikit'

const isProduction = settings.RELEASE_STAGE === 'production'

/**
 * Shows the flags. Except in production they can be switched: at once in the running app, and with "APPLY CHANGES" also
 * for the next starts.
 */
export default function FeatureFlagPage() {
  const { activeFeaturesMap } = useFeature()
  return <FeatureFlagContent featureFlag={activeFeaturesMap} />
}

function FeatureFlagContent({ featureFlag }: { featureFlag: Map<string, unknown> }) {
  // The original map instead of a copy, so that a switched flag has an effect at once.
  const [flags] = useState(featureFlag)
  const [shown, setShown] = useState(() => [...flags])

  const toggle = (name: string, value: unknown) => {
    flags.set(name, !value)
    setShown([...flags])
  }
  const apply = () => {
    setString('ff-override', JSON.stringify([...flags]))
    overTheAir.restart()
  }

  return (
    <ScrollView contentContainerStyle={{ padding: 20 }}>
      {shown.map(([name, value]) => (
        <View
          key={name}
          flexDirection="row"
          flexAlignItems="center"
          flexJustifyContent="space-between"
          paddingY={8}
        >
          <Text size="small" fontWeight="medium">
            {name}
          </Text>
          <Switch
            checked={Boolean(value)}
            disabled={isProduction}
            qaTag={`form-input-switch-${name}`}
            ios_backgroundColor={device.systemName === 'ios' ? '#999999' : undefined}
            onValueChange={() => toggle(name, value)}
          />
        </View>
      ))}
      {!isProduction && (
        <Button size="small" variant="primary" block onClick={apply}>
          APPLY CHANGES
        </Button>
      )}
    </ScrollView>
  )
}
