import type { SnapItemType } from '@/core/data/schemaTypes'
import { getMap, setMap } from '@/core/data/store'
import type { Snap, SnapItem } from '@/core/data/types'
import { settings } from '@/settings'
import { getSnapItemImageURL } from './getSnapItemImageURL'
import type { SnapContentRef, SnapListItem } from './SnapContext'

/** An item of a snap, as the viewer shows it. */
export interface SnapContentItem extends SnapContentRef {
  imageURL: string
}

/** The stored progress of a reader in one snap. */
export interface ViewableSnapItem {
  /** In the order in which the reader first saw them. */
  viewed: SnapContentRef[]
  /** The item after the last one in `viewed`. Undefined at the end of the snap. */
  next?: SnapContentRef
}

const kinds: Record<SnapItemType, string> = {
  AUDIO_STORY: 'audio',
  COLLECTION: 'collection',
  QUICK_STORY: 'quick_story',
  STORY: 'story',
  TOPIC: 'topic',
  VIDEO_STORY: 'video',
}

/** Stores which items of each snap the reader has seen. The snaps' status and order depend on it. */
// biome-ignore lint/complexity/noStaticOnlyClass: callers use the class's name
export class SnapComposer {
  static cacheKey = 'snap-composer'
  static defaultImageUrl =
    `${settings.PUBLIC_CDN_HOST}/zelvar/image/upload/fl_progressive,fl_lossy,c_fill,q_auto:best,w_320,ar_1:1/placeholder.jpg`
  static vieweableSnapItems = new Map<string, ViewableSnapItem>()

  static async saveViewableSnapItemToStorage() {
    return setMap(SnapComposer.cacheKey, SnapComposer.vieweableSnapItems)
  }

  static async loadViewableSnapItemFromStorage() {
    const stored = getMap<Map<string, ViewableSnapItem>>(SnapComposer.cacheKey)
    if (!(stored instanceof Map)) return false
    SnapComposer.vieweableSnapItems = stored
    return true
  }

  static setLastViewSnapItem(snapID: string, shown: SnapContentRef, after?: SnapContentRef) {
    const { viewed = [] } = SnapComposer.getViewableSnapItem(snapID) ?? {}
    if (!viewed.some(({ id }) => id === shown.id)) {
      SnapComposer.vieweableSnapItems.set(snapID, { viewed: [...viewed, shown], next: after })
    }
    void SnapComposer.saveViewableSnapItemToStorage()
  }

  /** Snaps with an unseen newest item come first. */
  static sortSnapItemListByStatus(items: SnapListItem[]) {
    const isSeen = (item: SnapListItem) => SnapComposer.isViewed(item)
    return SnapComposer.setSnapItemListStatus([
      ...items.filter(item => !isSeen(item)),
      ...items.filter(isSeen),
    ])
  }

  static setSnapItemStatus(item: SnapListItem): SnapListItem {
    return SnapComposer.isViewed(item) ? { ...item, status: 'FINISHED' } : item
  }

  static setSnapItemListStatus(items: SnapListItem[]) {
    return items.map(SnapComposer.setSnapItemStatus)
  }

  static getViewableSnapItem(snapID: string) {
    return SnapComposer.vieweableSnapItems.get(snapID)
  }

  /** Deletes the progress of snaps that are no longer in the list. */
  static syncViewableSnapItems(items: SnapListItem[]) {
    const offered = new Set(items.map(({ id }) => id))
    SnapComposer.vieweableSnapItems = new Map(
      [...SnapComposer.vieweableSnapItems].filter(([id]) => offered.has(id)),
    )
    return SnapComposer.saveViewableSnapItemToStorage()
  }

  static delAllViewableSnapItem() {
    SnapComposer.vieweableSnapItems = new Map()
    void SnapComposer.saveViewableSnapItemToStorage()
  }

  static getSnapItemType(type: SnapItemType | null) {
    return (type && kinds[type]) ?? 'story'
  }

  static graphqlSnapToSnapContentItem({
    itemID,
    itemType,
    createdAt,
    item,
  }: SnapItem): SnapContentItem {
    return {
      id: itemID,
      type: SnapComposer.getSnapItemType(itemType),
      createdAt: createdAt ?? '',
      imageURL: getSnapItemImageURL(item) || SnapComposer.defaultImageUrl,
    }
  }

  static graphqlSnapToSnapItem(snap: Snap): SnapListItem {
    const { newestItem, oldestItem } = snap.edgeItems ?? {}
    const followed = snap.attribute?.object
    const isLive =
      followed?.__typename === 'Collection' &&
      followed.isPinned &&
      followed.category === 'RUNNING_NEWS'
    return {
      id: snap.id,
      imageURL: snap.coverMedia?.externalURL || SnapComposer.defaultImageUrl,
      title: snap.title ?? '',
      newestContent: toContentRef(newestItem),
      oldestContent: toContentRef(oldestItem),
      ...(isLive && { status: 'LIVE' }),
    }
  }

  /** A snap counts as seen if its newest item was seen, even if others were skipped. */
  private static isViewed({ id: snapID, newestContent }: SnapListItem) {
    const { viewed = [] } = SnapComposer.getViewableSnapItem(snapID) ?? {}
    return viewed.some(({ id, type }) => id === newestContent.id && type === newestContent.type)
  }
}

type EdgeItem = NonNullable<Snap['edgeItems']>['newestItem']

function toContentRef(item: EdgeItem | undefined): SnapContentRef {
  if (!item) return { id: '0', type: 'story', createdAt: new Date().toISOString() }
  const { itemID, itemType, createdAt } = item
  return {
    id: itemID,
    type: SnapComposer.getSnapItemType(itemType),
    createdAt: createdAt ?? '',
  }
}
