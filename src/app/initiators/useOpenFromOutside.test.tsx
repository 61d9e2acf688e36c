import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { type NavigationRef, RouteNavigationService } from '@/core/data/RouteNavigationService'
import { links } from '@/platform/links'
import { FeatureFlagConstant, FeatureFlagDevTools, FeatureProvider } from '@/shell/flags'
import { useOpenFromOutside } from './useOpenFromOutside'

test.each([
  ['default', true, [['lorvanta://ani/cerita']]],
  ['classic', false, []],
])(
  'a tap that starts the %s interface opens its path once, although the flag is loaded later',
  async (_name, isReimagined, opened) => {
    const openURL = jest.spyOn(links, 'openURL').mockResolvedValue()
    openURL.mockClear()
    let mountNavigator = (_ref: NavigationRef) => {}
    jest
      .spyOn(RouteNavigationService, 'getNavigationRef')
      .mockReturnValue(new Promise(resolve => (mountNavigator = resolve)))
    let flags = new FeatureFlagDevTools([[FeatureFlagConstant.REIMAGINE, true]])
    const wrapper = ({ children }: { children: ReactNode }) => (
      <FeatureProvider value={flags}>{children}</FeatureProvider>
    )
    const { result, rerender } = renderHook(useOpenFromOutside, { wrapper })
    const opening = result.current('ani/cerita')
    flags = new FeatureFlagDevTools([[FeatureFlagConstant.REIMAGINE, isReimagined]])
    rerender({})
    await act(async () => {
      mountNavigator(RouteNavigationService.navigationRef)
      await opening
    })
    expect(openURL.mock.calls).toEqual(opened)
  },
)
