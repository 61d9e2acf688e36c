import { type ReactNode, use, useEffect } from 'react'
import { View } from 'react-native'
import { plainHook } from '@/core/data/queryHooks'
import { getItemFromStorage } from '@/core/data/store'
import type { CollectionSimple } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import {
  CollectionIconContext,
  LATEST_COLLECTION_STORAGE_KEY,
} from '@/navigation/CollectionIconContext'
import { MenuIconContext } from '@/navigation/MenuIconContext'
import { useNewestStoryIcon } from '@/navigation/NewestStoryIconContext'
import { useNewestVideoStoryIcon } from '@/navigation/NewestVideoStoryIconContext'
import { useFindLatestCreatedOrUpdatedCollectionsQuery } from '@/navigation/operations/FindLatestCreatedOrUpdatedCollectionsQuery'
import GetGlobalFeedCountQuery from '@/navigation/operations/GetGlobalFeedCountQuery'
import { useDispatcher } from '@/tracking/Dispatcher'
import { Badge, Icon } from '@/uikit'
import { type IconTint, TabBarIcon } from './TabBarIcon'

interface Props {
  active: boolean
  tintColor?: IconTint
}

const POLL_INTERVAL = 10000

const useGetGlobalFeedCountQuery = plainHook(GetGlobalFeedCountQuery)

/** Polls for newer stories until there is one, or the reader opens the feed. */
export function NewestStoryIcon({ active, tintColor }: Props) {
  const { queryTimeStamp, anyNewestStory, isFocused, setAnyNewestStory } = useNewestStoryIcon()
  const { data } = useGetGlobalFeedCountQuery({
    variables: { cursor: queryTimeStamp, cursorType: 'AFTER', size: 1 },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    pollInterval: anyNewestStory || isFocused ? 0 : POLL_INTERVAL,
  })
  const count = data?.GetGlobalFeed?.cursorInfo?.count ?? 0

  // biome-ignore lint/correctness/useExhaustiveDependencies: each result counts once
  useEffect(() => {
    if (count > 0 && !isFocused) setAnyNewestStory(true)
  }, [count, isFocused])

  return (
    <WithDot isShown={anyNewestStory}>
      <TabBarIcon iconName="ic-clock" focused={active} tintColor={tintColor} />
    </WithDot>
  )
}

/** Has a badge if the newest collection has changed since the reader last opened the catalogue. */
export function CollectionIcon({ active }: Props) {
  const { anyNewCollection, setAnyNewCollection, setLatestCollection } = use(CollectionIconContext)
  useDispatcher().setCallback('collection:update-latest', () => setAnyNewCollection(false))
  const { data } = useFindLatestCreatedOrUpdatedCollectionsQuery({
    context: { persistedQuery: true },
  })
  const marker = getMarker(data?.FindLatestCreatedOrUpdatedCollections?.[0])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each marker is compared once
  useEffect(() => {
    if (!marker) return
    getItemFromStorage(LATEST_COLLECTION_STORAGE_KEY).then(seen => {
      if (seen === marker) return
      setLatestCollection(marker)
      setAnyNewCollection(true)
    })
  }, [marker])

  return (
    <WithDot isShown={anyNewCollection}>
      <Icon name={active ? 'ic-new-lrvplus-active' : 'ic-new-lrvplus-inactive'} />
    </WithDot>
  )
}

export function NewestVideoStoryIcon({ active }: Props) {
  const { anyNewestVideoStory } = useNewestVideoStoryIcon()
  return (
    <WithDot isShown={anyNewestVideoStory}>
      <TabBarIcon iconName="tv" focused={active} />
    </WithDot>
  )
}

/** Has a badge if the reader hasn't accepted the terms, or if breaking news are pinned. */
export function MenuIcon({ active, tintColor }: Props) {
  const { anyPinnedBreakingNews } = use(MenuIconContext)
  const { data } = useFindCurrentUserQuery()
  const agreement = data?.FindCurrentUser?.userTermsAndConditionsAgreement
  const needsAgreement = Boolean(agreement && agreement.status !== 'AGREED')
  return (
    <WithDot isShown={needsAgreement || anyPinnedBreakingNews}>
      <TabBarIcon iconName="ic-menu" focused={active} tintColor={tintColor} />
    </WithDot>
  )
}

function getMarker(collection?: CollectionSimple | null) {
  return collection && [collection.id, collection.createdAt, collection.updatedAt].join('__')
}

const WithDot = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  <View>
    {children}
    {isShown && (
      // At full size the badge would cover half of the icon.
      <View style={{ position: 'absolute', top: -7, right: -7, transform: [{ scale: 0.7 }] }}>
        <Badge size="xs" backgroundColor="redDark" borderColor="white" bordered />
      </View>
    )}
  </View>
)
