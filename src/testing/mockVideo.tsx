import { Component } from 'react'
import { View } from 'react-native'

export const mockPlayer = {
  pause: jest.fn(),
  resume: jest.fn(),
  seek: jest.fn(),
  setFullScreen: jest.fn(),
}

/** Replaces the component of `react-native-video`. Tests send Android's events through its view. */
export default class MockVideo extends Component {
  constructor(props: object) {
    super(props)
    Object.assign(this, mockPlayer)
  }
  render = () => <View {...this.props} testID="video" />
}
