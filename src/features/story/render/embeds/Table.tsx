import { type ReactNode, useState } from 'react'
import { ScrollView } from 'react-native'
import { useTranslation } from '@/shell/texts'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, Text, useTheme, View } from '@/uikit'

const PAGE_SIZE = 10
/** The column width per letter, in points. It fits a wide letter and leaves space for the cell's padding. */
const LETTER_WIDTH = 20
/**
 * The width of a column with only one or two letters, as in the table of a league. 20 or 40 points would be too narrow
 * for them beside the padding, and Android cuts off what is wider than its `Text`.
 */
const MIN_WIDTH = 54

interface Props {
  headers: readonly string[]
  data: readonly (readonly string[])[]
}

/** A table of a story, ten rows at a time. */
export function Table({ headers, data }: Props) {
  const { type, common } = useTheme()
  const [page, setPage] = useState(1)
  const { trackEvent } = useTracking({
    card: CardTypes.BODY_CONTENT,
    context: { card_name: CardNames.TABLE, story_type: 'regular' },
  })
  const rows = data.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE)
  const widths = getColumnWidths([headers, ...rows])
  const goToPage = (target: number) => {
    trackEvent({ name: EventTypes.SWIPE_CARD })
    setPage(target)
  }
  return (
    <View>
      <ScrollView
        horizontal
        indicatorStyle={type === 'dark' ? 'white' : 'black'}
        onTouchStart={() => trackEvent({ name: EventTypes.CLICK_PAGE })}
        style={{ marginBottom: 10 }}
      >
        <View qaTag="table" borderBottomWidth={1} borderBottomColor={common.component.outline}>
          <TR>
            {headers.map((header, column) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: columns stay in place
              <TD key={column} isFirst={column === 0} width={widths[column]}>
                <Text fontWeight="medium" qaTag={`head-column-${column + 1}`}>
                  {header}
                </Text>
              </TD>
            ))}
          </TR>
          {rows.map((cells, row) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: rows stay in place
            <TR key={row} isEven={row % 2 === 1} testID={`row-${row + 1}`}>
              {cells.map((cell, column) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: columns stay in place
                <TD key={column} isFirst={column === 0} width={widths[column]}>
                  <Text qaTag={`row-${row + 1}-column-${column + 1}`}>{cell}</Text>
                </TD>
              ))}
            </TR>
          ))}
        </View>
      </ScrollView>
      {data.length > PAGE_SIZE && <Pager page={page} totalRows={data.length} goToPage={goToPage} />}
    </View>
  )
}

/** Each column fits its longest word. */
function getColumnWidths(rows: readonly (readonly string[])[]) {
  const widths: number[] = []
  for (const cells of rows) {
    cells.forEach((cell, column) => {
      for (const { length } of cell.split(' ')) {
        widths[column] = Math.max(widths[column] ?? MIN_WIDTH, length * LETTER_WIDTH)
      }
    })
  }
  return widths
}

function Pager(props: { page: number; totalRows: number; goToPage: (page: number) => void }) {
  const { page, totalRows, goToPage } = props
  const { t } = useTranslation()
  const lastIndex = Math.min(totalRows, page * PAGE_SIZE)
  return (
    <View
      flexDirection="row"
      flexAlignItems="center"
      flexJustifyContent="center"
      marginBottom={10}
      style={{ gap: 12 }}
    >
      <Button
        variant="primary"
        qaTag="table-prev-page"
        disabled={page === 1}
        onClick={() => goToPage(page - 1)}
      >
        ‹
      </Button>
      <Text>
        {t('table:show-row-indexes', {
          defaultValue: '{{firstIndex}}-{{lastIndex}} dari {{totalRows}}',
          firstIndex: (page - 1) * PAGE_SIZE + 1,
          lastIndex,
          totalRows,
        })}
      </Text>
      <Button
        variant="primary"
        qaTag="table-next-page"
        disabled={lastIndex === totalRows}
        onClick={() => goToPage(page + 1)}
      >
        ›
      </Button>
    </View>
  )
}

interface RowProps {
  isEven?: boolean
  testID?: string
  children: ReactNode
}

function TR({ isEven = false, testID, children }: RowProps) {
  const { table, common } = useTheme()
  const background = isEven ? table.background.zebra : common.component.background
  return (
    <View testID={testID} flexDirection="row" backgroundColor={background}>
      {children}
    </View>
  )
}

interface CellProps {
  isFirst: boolean
  width: number
  children: ReactNode
}

/** Neighbouring cells share a border. */
const TD = ({ isFirst, width, children }: CellProps) => (
  <View
    width={width}
    padding={6}
    borderWidth={1}
    style={{ borderBottomWidth: 0, borderLeftWidth: isFirst ? 1 : 0 }}
  >
    {children}
  </View>
)
