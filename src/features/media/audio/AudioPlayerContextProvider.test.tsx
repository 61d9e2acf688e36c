import { ApolloProvider } from '@apollo/client/react'
import { act, render, screen } from '@testing-library/react-native'
import { use } from 'react'
import { Text } from 'react-native'
import { mockClient } from '@/testing/mockClient'
import { AudioPlayerContext } from './AudioPlayerContext'
import { AudioPlayerContextProvider } from './AudioPlayerContextProvider'

const { client } = mockClient({})
let setAudioItem: ReturnType<typeof useAudio>['setAudioItem']
const useAudio = () => use(AudioPlayerContext)

function LoadedStory() {
  const audio = useAudio()
  setAudioItem = audio.setAudioItem
  return <Text>{audio.loadedID ?? 'none'}</Text>
}

const app = (
  <ApolloProvider client={client}>
    <AudioPlayerContextProvider>
      <LoadedStory />
    </AudioPlayerContextProvider>
  </ApolloProvider>
)

test('when Android has recreated the activity, the app still knows the story that plays', () => {
  jest.useFakeTimers()
  const item = { id: 'lagu', title: 'Lagu', author: '', topicId: '', imageURL: '' }
  render(app)
  act(() => setAudioItem({ ...item, audioURL: 'lagu.mp3', duration: 60 }))
  screen.unmount()
  render(app)
  expect(screen.getByText('lagu')).toBeTruthy()
})
