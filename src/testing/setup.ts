// Stand-ins for the phone's native parts, which a unit test doesn't have.
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'))

export {}
