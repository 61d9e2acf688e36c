import { fireEvent, render, screen } from '@testing-library/react-native'
import { Video } from '.'

jest.mock('react-native-video', () => ({ __esModule: true, default: 'Video' }))

test("a document of ads arrives whole, the way Android's player reads its address", () => {
  const document = '<VMAP><![CDATA[https://iklan.id/?sz=1,2&cust=a%3Db%2Cc&t=100%]]>é</VMAP>'
  render(<Video testID="video" uri="https://a.id/v.m3u8" adSource={document} />)
  const { adTagUrl } = screen.getByTestId('video').props.source.ad
  const parts = decodeURIComponent(adTagUrl).split(',')
  expect(parts).toEqual(['data:text/xml;base64', expect.any(String)])
  expect(Buffer.from(parts[1], 'base64').toString()).toBe(document)
})

test.each(['CLICK', 'CLICKED'])("hears of a press on an ad by each phone's name: %s", event => {
  const onAdEvent = jest.fn()
  render(<Video testID="video" uri="https://a.id/v.m3u8" onAdEvent={onAdEvent} />)
  fireEvent(screen.getByTestId('video'), 'receiveAdEvent', { event })
  expect(onAdEvent).toHaveBeenCalledWith('clicked')
})
