import { Children, type ReactNode, useEffect, useRef } from 'react'
import { FlatList } from 'react-native-gesture-handler'
import { MayLoadPictures } from '@/platform/images'
import { useWindowSize } from '@/platform/window'
import { View } from '../../core/primitives/View'
import { useReachedCards } from '../../core/utils/useReachedCards'

export interface CarouselWrapperProps {
  header?: ReactNode
  children?: ReactNode
  itemWidth?: number
  /** Renders the header and the list without a view around them. */
  transparent?: boolean
  qaTag?: string
  /** Identifies the content. When it changes, the list scrolls back to its start. */
  id?: unknown
}

const GAP = 8

/** A horizontal list of equally wide items. */
export function CarouselWrapper(props: CarouselWrapperProps) {
  const { header, children, itemWidth, transparent, qaTag, id } = props
  const list = useRef<FlatList<ReactNode>>(null)
  const { width } = useWindowSize()
  const items = Children.toArray(children)
  const { reachedCount, onScroll } = useReachedCards((itemWidth ?? width) + GAP)

  // biome-ignore lint/correctness/useExhaustiveDependencies: only new content scrolls the list back
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }, [id])

  const content = (
    <>
      {header && (
        <View paddingX={16} paddingY={12}>
          {header}
        </View>
      )}
      <View overflow="hidden">
        <View qaTag={qaTag} paddingBottom={16}>
          <FlatList
            ref={list}
            horizontal
            // Rendering all cards in one batch would make the feed stutter while the reader scrolls.
            initialNumToRender={itemWidth ? Math.ceil(width / itemWidth) : undefined}
            maxToRenderPerBatch={2}
            onScroll={onScroll}
            data={items}
            keyExtractor={(_item, position) => String(position)}
            renderItem={({ item, index }) => (
              <View width={itemWidth} marginRight={index < items.length - 1 ? GAP : 0}>
                {/* Cards out of view are rendered without pictures. They can't be left out, because their impressions
                    are sent together with that of the row. */}
                <MayLoadPictures value={!itemWidth || index < reachedCount}>{item}</MayLoadPictures>
              </View>
            )}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={{ paddingHorizontal: 16 }}
          />
        </View>
      </View>
    </>
  )
  return transparent ? content : <View>{content}</View>
}
