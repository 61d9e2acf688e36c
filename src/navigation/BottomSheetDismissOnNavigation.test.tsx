import { render } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { openSheets } from '@/platform/bottomSheet/openSheets'
import { BottomSheetDismissOnNavigation } from './BottomSheetDismissOnNavigation'

test('the back button still closes a sheet after another screen has closed', () => {
  render(<BottomSheetDismissOnNavigation />)
  render(<BottomSheetDismissOnNavigation />).unmount()
  const close = jest.fn()
  const remove = openSheets.add({ close })
  DeviceEventEmitter.emit('hardwareBackPress')
  expect(close).toHaveBeenCalledTimes(1)
  remove()
})
