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

const systemAudio = jest.requireMock<typeof import('expo-audio')>('expo-audio')
const player = systemAudio.createAudioPlayer()
jest.spyOn(systemAudio, 'createAudioPlayer').mockReturnValue(player)

test.each([
  ['recreated the activity, the app still knows the story that plays', true, 'lagu'],
  ['closed the app, a paused story and its notification are gone', false, 'none'],
])('when Android has %s', (_, playing, loadedID) => {
  jest.useFakeTimers()
  const item = { id: 'lagu', title: 'Lagu', author: '', topicId: '', imageURL: '' }
  render(app)
  act(() => setAudioItem({ ...item, audioURL: 'lagu.mp3', duration: 60 }))
  player.currentStatus.playing = playing
  screen.unmount()
  expect(player.clearLockScreenControls).toHaveBeenCalledTimes(playing ? 0 : 1)
  render(app)
  expect(screen.getByText(loadedID)).toBeTruthy()
})
