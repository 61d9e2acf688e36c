import { memo } from 'react'
import { DottedRow } from '../../core/primitives/DottedRow'
import { Icon } from '../../core/primitives/Icon'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { TouchMargin } from '../../core/primitives/TouchMargin'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { formatCount } from '../../core/utils/formatCount'

interface Props {
  /** "DRAFT CONTENT" shows a draft's actions, "PLACEHOLDER" a skeleton. */
  config?: ReadonlySet<string>
  /** The actions to show: "LIKE" and "COMMENT", or for a draft "EDIT", "DELETE" and "INFO". */
  action?: ReadonlySet<string>
  counts?: ReadonlyMap<string, number>
  /** The comment button opens the path with the key "COMMENT". */
  paths?: ReadonlyMap<string, string>
  /** The formatted date. */
  date: string
  variant?: string
  /** Called with the action that was pressed. */
  handler?: (action: string) => void
}

/** The last line of a story card. */
export const NewsCardFooter = memo(function NewsCardFooter(props: Props) {
  const { config, action, counts, paths, date, variant, handler } = props
  const { footer, heroSubText } = useTheme().newsCard.text
  const color = variant === 'HERO' ? heroSubText : footer
  const isDraft = Boolean(config?.has('DRAFT CONTENT'))
  const hasAction = (name: string, isDraftAction: boolean) =>
    isDraft === isDraftAction && action?.has(name)
  const text = { size: 'micro', color, placeholder: config?.has('PLACEHOLDER') } as const
  return (
    <View flexDirection="row" flexAlignItems="center" flexJustifyContent="center">
      <View flex={1} flexDirection="row" flexWrap="wrap" flexAlignItems="center">
        {hasAction('EDIT', true) && (
          <LabelLink onClick={() => handler?.('EDIT')} style={draftAction}>
            <Text {...text} color="blue">
              Ubah
            </Text>
            <TouchMargin x={8} y={14} />
          </LabelLink>
        )}
        {hasAction('DELETE', true) && (
          <LabelLink onClick={() => handler?.('DELETE')} style={draftAction}>
            <Text {...text} color="red">
              Hapus
            </Text>
            <TouchMargin x={8} y={14} />
          </LabelLink>
        )}
        <View maxWidth="100%">
          <DottedRow dot={text}>
            {hasAction('LIKE', false) && (
              <Text {...text} qaTag="news-card-like-label">
                {`${formatCount(counts?.get('LIKE'))} Suka`}
              </Text>
            )}
            {hasAction('COMMENT', false) && (
              <LabelLink to={paths?.get('COMMENT')} onClick={() => handler?.('COMMENT')}>
                <Text {...text} qaTag="news-card-comment-label">
                  {`${formatCount(counts?.get('COMMENT'))} Komentar`}
                </Text>
                <TouchMargin x={6} y={8} />
              </LabelLink>
            )}
            <Text {...text} numberOfLines={1}>
              {date}
            </Text>
          </DottedRow>
        </View>
      </View>
      {hasAction('INFO', true) && (
        <LabelLink onClick={() => handler?.('INFO')}>
          <Icon name="info" size="x-small" tintColor={color} />
          <TouchMargin x={14} y={14} />
        </LabelLink>
      )}
    </View>
  )
})

const draftAction = { marginRight: 16 }
