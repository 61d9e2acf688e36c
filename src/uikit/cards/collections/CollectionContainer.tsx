import { Children, memo, type ReactNode } from 'react'
import { useWindowSize } from '@/platform/window'
import { CarouselWrapper } from '../../controls/accordion/CarouselWrapper'
import { Separator } from '../../core/primitives/Separator'
import { CollectionCard, fixedWidthShare } from './CollectionCard'

interface Props {
  /** "HEADER" and "FOOTER" are rendered above and below the cards. Plain text is ignored. */
  elements?: ReadonlyMap<string, ReactNode>
  children?: ReactNode
  /** The width of every card. */
  customContentWidth?: number
  configs?: {
    showSeparator?: boolean
    /** Adds a last card, which opens this path. */
    loadMorePath?: string
    /** Gives the cards a share of the screen's width. */
    fixedWidth?: boolean
  }
  /** Called when the card for `loadMorePath` is pressed, with the number of cards before it. */
  handleClickLoadMore?: (count: number) => void
  qaTag?: string
  /** Identifies the content. When it changes, the row scrolls back to its start. */
  id?: string
}

/** A row of collections. */
export const CollectionContainer = memo(function CollectionContainer(props: Props) {
  const { elements, children, customContentWidth, configs = {}, handleClickLoadMore } = props
  const screenWidth = useWindowSize().width
  const { showSeparator, loadMorePath, fixedWidth } = configs
  return (
    <>
      {omitPlainText(elements?.get('HEADER'))}
      <CarouselWrapper
        transparent
        id={props.id}
        qaTag={props.qaTag ?? 'collection-wrapper'}
        itemWidth={customContentWidth ?? (fixedWidth ? screenWidth * fixedWidthShare : 200)}
      >
        {children}
        {loadMorePath && (
          <CollectionCard
            config={new Set(fixedWidth ? ['LOADMORE', 'FIXED WIDTH'] : ['LOADMORE'])}
            paths={new Map([['IMAGE', loadMorePath]])}
            handler={() => handleClickLoadMore?.(Children.count(children) || 1)}
            width={customContentWidth}
          />
        )}
      </CarouselWrapper>
      {omitPlainText(elements?.get('FOOTER'))}
      {showSeparator && <Separator />}
    </>
  )
})

const omitPlainText = (element: ReactNode) => (typeof element === 'string' ? null : element)
