/*
 * Checks that FullAudioPlayer adds up quick seeks. Page puts a state with a loaded story into the
 * audio context, and the test presses the button twice and reads the calls to the spied audio
 * player.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { use } from 'react'
import { audioPlayer } from '@/platform/audioPlayer'
import { AudioPlayerContext, createAudioContextValue } from '../../audio/AudioPlayerContext'
import { idleAudioState } from '../../audio/AudioSession'
import { FullAudioPlayer } from './FullAudioPlayer'

const Stack = createStackNavigator()
const audioItem = {
  id: 'lagu',
  title: 'Lagu',
  author: '',
  topicId: '',
  imageURL: '',
  audioURL: 'lagu.mp3',
  duration: 60,
}

function Page() {
  const operations = use(AudioPlayerContext)
  // The loaded ID must match the item, because the player ignores seeks for a story that isn't
  // current. The duration of 60 is the upper limit of a seek, well above both targets.
  const state = { ...idleAudioState, audioItem, loadedID: audioItem.id, duration: 60 }
  return (
    <AudioPlayerContext value={createAudioContextValue(state, operations)}>
      <FullAudioPlayer index={0} audioItem={audioItem} nextAudioItem={null} prevAudioItem={null} />
    </AudioPlayerContext>
  )
}

test('each of two quick taps on "forward" skips five seconds', () => {
  const seek = jest.spyOn(audioPlayer, 'seek')
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Audio" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  const forward = screen.getByLabelText('audio-story-seek-forward')
  // The outer act holds back rendering until both presses are done, so the second can't rely on a
  // rendered position.
  act(() => {
    fireEvent.press(forward)
    fireEvent.press(forward)
  })
  // The targets are 0 + 5 and 5 + 5. Counting from the rendered position would give 5 twice.
  expect(seek.mock.calls).toEqual([[5], [10]])
})
