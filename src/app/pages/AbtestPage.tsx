import { ScrollView } from 'react-native'
import { ExperimentConsumer, type PaletteName, Text, View } from '@/uikit'

/** The experiments, with the bucket of this phone. */
export default function AbtestPage() {
  return (
    <ExperimentConsumer>
      {({ experiments }) => (
        <ScrollView>
          <Row color="blueLight" name="Experiment Name" bucket="Active Bucket" isHeader />
          {[...experiments].map(([name, bucket]) => (
            <Row key={name} color="gray80" name={name} bucket={bucket} />
          ))}
        </ScrollView>
      )}
    </ExperimentConsumer>
  )
}

function Row({
  color,
  name,
  bucket,
  isHeader,
}: {
  color: PaletteName
  name: string
  bucket: string
  isHeader?: boolean
}) {
  const fontWeight = isHeader ? 'medium' : undefined
  return (
    <View
      flexDirection="row"
      flexJustifyContent="space-between"
      padding={12}
      backgroundColor={color}
    >
      <Text fontWeight={fontWeight}>{name}</Text>
      <Text fontWeight={fontWeight}>{bucket}</Text>
    </View>
  )
}
