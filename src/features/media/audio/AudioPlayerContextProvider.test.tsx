import { ApolloProvider } from '@apollo/client/react'
import { act, render, screen } from '@testing-library/react-native'
import { use } from 'react'
import { Text } from 'react-native'
import { audioPlayer } from '@/platform/audioPlayer'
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
  ['playing', true],
  ['paused', false],
])('after Android has recreated the activity, the app still knows a %s story', (_, playing) => {
  jest.useFakeTimers()
  const item = { id: 'lagu', title: 'Lagu', author: '', topicId: '', imageURL: '' }
  render(app)
  act(() => setAudioItem({ ...item, audioURL: 'lagu.mp3', duration: 60 }))
  player.currentStatus.playing = playing
  jest.clearAllMocks()
  screen.unmount()
  // Up to Android 12 the notification of a paused story couldn't be swiped away.
  const changes = playing ? 0 : 1
  expect(player.clearLockScreenControls).toHaveBeenCalledTimes(changes)
  render(app)
  expect(screen.getByText('lagu')).toBeTruthy()
  act(() => audioPlayer.play())
  expect(player.setActiveForLockScreen).toHaveBeenCalledTimes(changes)
})
