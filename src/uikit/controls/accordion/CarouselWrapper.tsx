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
  /** Puts header and strip straight into the parent. */
  transparent?: boolean
  qaTag?: string
  /** Identity of the content; another one starts the strip anew. */
  id?: unknown
}

const GAP = 8

/** A strip of equally wide items that scrolls sideways. */
export function CarouselWrapper(props: CarouselWrapperProps) {
  const { header, children, itemWidth, transparent, qaTag, id } = props
  const list = useRef<FlatList<ReactNode>>(null)
  const { width } = useWindowSize()
  const items = Children.toArray(children)
  const { reached, followScroll } = useReachedCards((itemWidth ?? width) + GAP)

  // biome-ignore lint/correctness/useExhaustiveDependencies: only other content moves the strip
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
            // All in one go would stall the feed that is being scrolled.
            initialNumToRender={itemWidth ? Math.ceil(width / itemWidth) : undefined}
            maxToRenderPerBatch={2}
            onScroll={followScroll}
            data={items}
            keyExtractor={(_item, position) => String(position)}
            renderItem={({ item, index }) => (
              <View width={itemWidth} marginRight={index < items.length - 1 ? GAP : 0}>
                {/* All cards are drawn, since they report themselves together with their row. */}
                <MayLoadPictures value={!itemWidth || index < reached}>{item}</MayLoadPictures>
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
