import { useNavigation } from '@react-navigation/native'
import { FlatList } from 'react-native'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { Icon, Text, View } from '@/uikit2'
import { DeveloperInfoRow } from './developer/DeveloperInfoRow'
import { developerRows } from './developer/developerRows'
import { useDeveloperFacts } from './developer/useDeveloperFacts'

/** For testers: shows the reader's and the phone's identifiers, and can reset parts of the stored data. */
export default function DeveloperInfoPage() {
  const navigation = useNavigation()
  const tracker = useTrackerConsumer()
  const facts = useDeveloperFacts(tracker)
  const { data } = useFindCurrentUserQuery()
  const rows = developerRows({
    user: data?.FindCurrentUser,
    identity: tracker.userIdentity,
    facts,
    navigate: navigation.navigate,
  })
  return (
    <FlatList
      data={rows}
      keyExtractor={row => row.title + row.value}
      renderItem={({ item }) => <DeveloperInfoRow {...item} />}
      contentContainerStyle={{ padding: 20 }}
      ListFooterComponent={SecondKitSamples}
    />
  )
}

/** Shows whether the texts, colours and pictures of `uikit2` work. */
const SecondKitSamples = () => (
  <>
    <View>
      <Text>Text from UiKit v3</Text>
      <Icon name="lorvanta-gray" />
    </View>
    <View backgroundColor="cyan80">
      <Text color="white">V3 Cyan80 Background</Text>
      <Icon name="lorvanta-gray" />
    </View>
  </>
)
