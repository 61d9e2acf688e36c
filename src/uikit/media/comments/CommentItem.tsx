import type { ReactNode } from 'react'
import { Avatar } from '../../controls/avatars/Avatar'
import { HighlightedView } from '../../controls/lists/HighlightedView'
import { LabelLink } from '../../core/primitives/LabelLink'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { CommentItemContent } from './CommentItemContent'
import { CommentItemFooter } from './CommentItemFooter'
import type { CommentActionHandler } from './CommentUrlLink'
import type { CommentItemAction, CommentPartProps, CommentTextProps } from './commentItemTypes'

export interface CommentItemProps extends CommentPartProps, CommentTextProps {
  action: CommentItemAction
  /** Whether the comment is a reply. */
  isChildren?: boolean
  /** Called when the author's picture is pressed. The component itself opens the profile. */
  onProfileClick?: () => void
  /** Rendered below the comment, such as its replies. */
  children?: ReactNode
}

/** One comment of a list. It has no state of its own: `config` determines what it shows. */
export function CommentItem(props: CommentItemProps) {
  const { data, config, action, isChildren, qaTag, children } = props
  const theme = useTheme()
  const author = data?.author
  const isLoading = !data || config.has('PLACEHOLDER')
  const followLink: CommentActionHandler = (type, payload) => {
    if (type === 'CLICK_URL') action.onClickURL?.(payload.get('URL') ?? '')
  }

  const row = (
    <View flexDirection="row" paddingY={10} paddingX={12}>
      <LabelLink
        label="Buka profil"
        to={author && `/${author.username}`}
        disabled={isLoading}
        onClick={props.onProfileClick}
      >
        <Avatar
          size="small"
          qaTag="commenter-profpict"
          src={author?.avatar}
          name={author?.name}
          placeholder={isLoading}
        />
      </LabelLink>
      <View flex={1} marginLeft={12}>
        <CommentItemContent
          data={data}
          config={config}
          qaTag={qaTag ?? 'comment-item'}
          actionHandler={followLink}
          commentRendererPlugin={props.commentRendererPlugin}
        />
        {!config.has('DISABLE_FOOTER') && (
          <CommentItemFooter data={data} config={config} action={action} />
        )}
      </View>
    </View>
  )
  const indent = { paddingLeft: isChildren ? 40 : 0 }
  return (
    <View
      backgroundColor={theme.common.component.background}
      qaTag={qaTag}
      aria-hidden={isLoading || undefined}
    >
      {config.has('HIGHLIGHTED') ? (
        <HighlightedView color={theme.comment.background.highlight} style={indent}>
          {row}
        </HighlightedView>
      ) : (
        <View style={indent}>{row}</View>
      )}
      {children}
    </View>
  )
}
