import { NavigationContext } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { mockPlayer } from '@/testing/mockVideo'
import { Video } from '.'

jest.mock('react-native-video', () => jest.requireActual('@/testing/mockVideo'))

const { pause, setFullScreen } = mockPlayer

test("an ad schedule is intact after Android's player has decoded its data URL", () => {
  const document = '<VMAP><![CDATA[https://iklan.id/?sz=1,2&cust=a%3Db%2Cc&t=100%]]>é</VMAP>'
  render(<Video testID="video" uri="https://a.id/v.m3u8" adSource={document} />)
  const { adTagUrl } = screen.getByTestId('video').props.source.ad
  const parts = decodeURIComponent(adTagUrl).split(',')
  expect(parts).toEqual(['data:text/xml;base64', expect.any(String)])
  expect(Buffer.from(parts[1], 'base64').toString()).toBe(document)
})

test.each(['CLICK', 'CLICKED'])('reports a click on an ad for the native event %s', event => {
  const onAdEvent = jest.fn()
  render(<Video testID="video" uri="https://a.id/v.m3u8" onAdEvent={onAdEvent} />)
  fireEvent(screen.getByTestId('video'), 'receiveAdEvent', { event })
  expect(onAdEvent).toHaveBeenCalledWith('clicked')
})

test('a video pauses when the headphones are disconnected', () => {
  render(<Video testID="video" uri="https://a.id/v.m3u8" />)
  fireEvent(screen.getByTestId('video'), 'audioBecomingNoisy')
  expect(pause).toHaveBeenCalledTimes(1)
})

test('a full-screen video returns to its place when a notification opens another page', () => {
  const addListener = jest.fn()
  render(
    <NavigationContext value={{ addListener } as never}>
      <Video uri="https://a.id/v.m3u8" />
    </NavigationContext>,
  )
  const [event, leave] = addListener.mock.lastCall
  expect(event).toBe('blur')
  leave()
  expect(setFullScreen).toHaveBeenCalledWith(false)
})
