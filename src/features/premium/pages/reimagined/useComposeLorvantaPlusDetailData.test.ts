import { renderHook } from '@testing-library/react-native'
import { useComposeLorvantaPlusDetailData } from './useComposeLorvantaPlusDetailData'

const mockCollection = {
  loading: false,
  error: new Error('down'),
  refetch: jest.fn(async () => {}),
}
const mockStories = { loading: true, refetch: jest.fn(async () => {}) }

jest.mock('../../operations/FindCollectionBySlugQuery', () => ({
  useFindCollectionBySlugQuery: () => mockCollection,
}))
jest.mock('@/features/running-news/operations/FindContentFeedByCollectionSlugQuery', () => ({
  useFindContentFeedByCollectionSlugQuery: () => mockStories,
}))
jest.mock('../../operations/FindAllCollectionTopicsQuery', () => ({
  useFindAllCollectionTopicsQuery: () => ({}),
}))
jest.mock('@/core/data/paging/useRefetchCachedList', () => ({ useRefetchCachedList() {} }))

test('a retry refetches a failed collection even while its stories are still loading', () => {
  const { result } = renderHook(() => useComposeLorvantaPlusDetailData({ slug: 'garam' }))
  result.current.refetch()
  expect(mockCollection.refetch).toHaveBeenCalledTimes(1)
  expect(mockStories.refetch).not.toHaveBeenCalled()
})
