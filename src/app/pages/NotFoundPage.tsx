import { useHeaderHeight } from '@react-navigation/elements'
import { ScrollView } from 'react-native'
import { NotFoundView } from '@/navigation/NotFoundView'

export default function NotFoundPage() {
  return (
    <ScrollView contentContainerStyle={{ paddingTop: useHeaderHeight() }}>
      <NotFoundView />
    </ScrollView>
  )
}
