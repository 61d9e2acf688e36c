import { Children, type ReactNode, useRef, useState } from 'react'
import { View as NativeView, StyleSheet } from 'react-native'
import { SnapScroll, type SnapScrollHandle } from '@/platform/snapScroll'
import { useAfterLayout } from '@/platform/useAfterLayout'
import { useWidth } from '@/platform/useWidth'
import { Button } from '../../controls/buttons/Button'
import { PageDots } from './PageDots'
import { getIndexAtOffset, snapPoints } from './snapPoints'

interface Props {
  /** The cards. */
  children?: ReactNode
  /**
   * "FULL_WIDTH" makes each card as wide as the row, "HIDE_INDICATOR" hides the dots, "USE_BUTTON_CONTROL" shows arrow
   * buttons and disables swiping.
   */
  configs?: ReadonlySet<string>
  /** The left and right margin that the caller gives each card. Only used to calculate the scroll positions. */
  containerPadding?: number
  /** The extra width of the first and the last card, for a wider margin at the ends of the row. */
  itemEdgePadding?: number
  /**
   * Called after each swipe, even if it ends at the same card, and when a dot or an arrow button shows another card.
   */
  handleSwipe?: (index: number, previousIndex: number) => void
  qaTag?: string
}

/** A row of cards that are swiped one at a time. */
export function NewsCardSnapgramContainer(props: Props) {
  const { configs, containerPadding = 12, itemEdgePadding = 0, handleSwipe } = props
  const row = useRef<SnapScrollHandle>(null)
  /**
   * The card to which `jump` is scrolling. `handleSwipe` was called for it at the press, and isn't called again at the
   * end of the scroll.
   */
  const jumpTarget = useRef<number>(undefined)
  const [width, measuredView] = useWidth()
  const [current, setCurrent] = useState(0)
  const cards = Children.toArray(props.children)
  const last = cards.length - 1
  const hasButtons = configs?.has('USE_BUTTON_CONTROL')
  const { slotWidth, offsets } = snapPoints({
    width,
    count: cards.length,
    isFullWidth: Boolean(configs?.has('FULL_WIDTH')),
    containerPadding,
    itemEdgePadding,
  })

  const offsetOf = (index: number) => (index === 0 ? 0 : offsets[index - 1])
  useAfterLayout(width, () => row.current?.scrollTo(offsetOf(current), { animated: false }))

  const showCard = (index: number) => {
    handleSwipe?.(index, current)
    setCurrent(index)
  }
  const handleScrollEnd = (offset: number) => {
    const index = getIndexAtOffset(offset, offsets)
    const isJump = index === jumpTarget.current
    jumpTarget.current = undefined
    if (!isJump) showCard(index)
  }
  const jump = (index: number) => {
    if (index === current) return
    jumpTarget.current = index
    row.current?.scrollTo(offsetOf(index), { animated: true })
    showCard(index)
  }

  return (
    <NativeView {...measuredView}>
      {width > 0 && (
        <>
          <NativeView accessibilityLabel={props.qaTag ?? 'snapgram-container'}>
            <SnapScroll
              ref={row}
              snapOffsets={offsets}
              scrollEnabled={!hasButtons}
              onScrollEnd={handleScrollEnd}
              contentContainerStyle={styles.row}
            >
              {cards.map((card, index) => {
                const isEdge = index === 0 || index === last
                return (
                  <NativeView
                    // biome-ignore lint/suspicious/noArrayIndexKey: slots have no id
                    key={index}
                    style={{ width: slotWidth + (isEdge ? itemEdgePadding : 0) }}
                  >
                    {card}
                  </NativeView>
                )
              })}
            </SnapScroll>
          </NativeView>
          {!configs?.has('HIDE_INDICATOR') && (
            <PageDots count={cards.length} current={current} onPress={jump} />
          )}
          {hasButtons && (
            <NativeView pointerEvents="box-none" style={styles.buttons}>
              <NativeView>
                {current > 0 && (
                  <Button
                    variant="primary"
                    icon="chevron-back"
                    qaTag="Sebelumnya"
                    style={styles.button}
                    onClick={() => jump(current - 1)}
                  />
                )}
              </NativeView>
              {current < last && (
                <Button
                  variant="primary"
                  icon="chevron-next"
                  qaTag="Berikutnya"
                  style={styles.button}
                  onClick={() => jump(current + 1)}
                />
              )}
            </NativeView>
          )}
        </>
      )}
    </NativeView>
  )
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center' },
  buttons: {
    position: 'absolute',
    top: 100,
    left: 0,
    right: 0,
    zIndex: 2,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 4,
  },
  button: { boxShadow: '3px 7px 9px rgba(0, 0, 0, 0.81)' },
})
