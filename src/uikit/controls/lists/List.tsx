import { Children, Fragment, type ReactNode, type Ref } from 'react'
import { FlatList } from 'react-native'
import { Separator } from '../../core/primitives/Separator'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import type { PaletteName } from '../../core/theme/colors'

export interface ListProps {
  children?: ReactNode
  header?: ReactNode
  footer?: ReactNode
  /**
   * "SET AS A BOX" adds a border around the list, "SHOW INDEX" numbers the rows, and "SHOW CHILD PADDING Y" adds space
   * above and below each row, but has no effect together with "SHOW INDEX". The other flags are "NO HEADER PADDING",
   * "HIDE HEADER SEPARATOR" and "HIDE CHILD ITEM SEPARATOR". Without `configs` there are no separators between the
   * rows.
   */
  configs?: ReadonlySet<string>
  backgroundColor?: PaletteName
  /** Doesn't scroll and doesn't fill its parent, so that it can be rendered inside another list. */
  disableScroll?: boolean
  listRef?: Ref<FlatList<ReactNode>>
}

/** A vertical list with separators. */
export function List(props: ListProps) {
  const { children, header, footer, configs, backgroundColor, disableScroll, listRef } = props
  const isBoxed = Boolean(configs?.has('SET AS A BOX'))
  const inset = isBoxed ? 0 : 12
  const hasSeparators = configs && !configs.has('HIDE CHILD ITEM SEPARATOR')
  const rows = Children.toArray(children)

  const top = (
    <View paddingX={configs?.has('NO HEADER PADDING') ? 0 : inset}>
      {header}
      {!configs?.has('HIDE HEADER SEPARATOR') && <Separator />}
    </View>
  )
  const bottom = footer ? (
    <View paddingX={inset}>
      <Separator />
      {footer}
    </View>
  ) : null
  const renderRow = (row: ReactNode, position: number) => (
    <>
      {hasSeparators && position > 0 && (
        <View paddingX={inset}>
          <Separator />
        </View>
      )}
      <Row position={position} configs={configs} isBoxed={isBoxed}>
        {row}
      </Row>
    </>
  )

  return (
    <View
      backgroundColor={backgroundColor}
      bordered={isBoxed}
      borderRadius={isBoxed ? 0 : undefined}
      flex={disableScroll ? undefined : 1}
    >
      {disableScroll ? (
        <>
          {top}
          {rows.map((row, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: rows have no id
            <Fragment key={position}>{renderRow(row, position)}</Fragment>
          ))}
          {bottom}
        </>
      ) : (
        <FlatList
          ref={listRef}
          data={rows}
          keyExtractor={(_row, position) => String(position)}
          renderItem={({ item, index }) => renderRow(item, index)}
          ListHeaderComponent={top}
          ListFooterComponent={bottom}
          showsVerticalScrollIndicator={false}
        />
      )}
    </View>
  )
}

interface RowProps {
  position: number
  configs?: ReadonlySet<string>
  isBoxed: boolean
  children: ReactNode
}

function Row({ position, configs, isBoxed, children }: RowProps) {
  if (configs?.has('SHOW INDEX')) {
    return (
      <View flexDirection="row" paddingX={isBoxed ? 0 : 12} paddingY={isBoxed ? 0 : 16}>
        <View paddingRight={12}>
          <Text fontWeight="bold" color="red">{`${position + 1}.`}</Text>
        </View>
        <View flex={1}>{children}</View>
      </View>
    )
  }
  return configs?.has('SHOW CHILD PADDING Y') ? <View paddingY={16}>{children}</View> : children
}
