import { Icon } from '../../core/primitives/Icon'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { CommentRenderer } from './CommentRenderer'
import type { CommentActionHandler } from './CommentUrlLink'
import type { CommentPartProps, CommentTextProps } from './commentItemTypes'

interface Props extends CommentPartProps, CommentTextProps {
  actionHandler?: CommentActionHandler
}

/** The author and the text of a comment. */
export function CommentItemContent(props: Props) {
  const { data, config } = props
  const pin = config.has('PINNED') && data?.pinData
  return (
    <View>
      {pin && (
        <View flexDirection="row" flexAlignItems="center">
          <Icon name="pin-gray" size="x-small" />
          <View marginLeft={6} flexShrink={1}>
            <Text size="small" fontWeight="bold" colorScheme="secondary">
              {`PINNED BY ${pin.by || 'ADMIN'}`}
            </Text>
          </View>
        </View>
      )}
      <Text
        fontWeight="medium"
        qaTag="commenter-name"
        placeholder={!data || config.has('PLACEHOLDER')}
      >
        {data ? data.author.name : 'Sedang memuat'}
        {data?.author.info?.verified && '\u00A0'}
        {data?.author.info?.verified && <Icon name="verified-green" size="x-small" />}
      </Text>
      <Body {...props} />
    </View>
  )
}

/** The notices that replace the text. If several flags are set, the first one counts. */
const notices = [
  ['BLOCKED', 'Komentar tidak dapat dilihat karena kamu memblokir pengguna ini', 'blocked-comment'],
  ['REPORTED', 'Komentar sudah dilaporkan', 'reported-comment'],
  ['DELETED', 'Komentar dihapus', 'deleted-comment'],
] as const

function Body({ data, config, qaTag, actionHandler, commentRendererPlugin }: Props) {
  if (!data) return null
  if (config.has('PLACEHOLDER')) {
    return (
      <Text size="small" colorScheme="secondary" placeholder qaTag="loading-comment">
        Sedang memuat
      </Text>
    )
  }
  const notice = notices.find(([flag]) => config.has(flag))
  if (notice) {
    return (
      <Text size="small" colorScheme="secondary" italic qaTag={notice[2]}>
        {notice[1]}
      </Text>
    )
  }
  if (!data.content) return null
  return (
    <View qaTag={`${qaTag}-content`}>
      <CommentRenderer
        value={data.content}
        actionHandler={actionHandler}
        commentRendererPlugin={commentRendererPlugin}
      />
    </View>
  )
}
