import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CommentContextProvider } from '@/features/comments/CommentContext'
import { StickyComment } from '@/features/comments/composer/StickyComment'
import { CommentListView } from '@/features/comments/list/CommentListView'
import { Button, ModalPresenter, Text, View } from '@/uikit'

interface Props {
  storyID: string
  commentCount: number
  highlightedCommentId?: string
  isVisible: boolean
  onCloseModal: () => void
  onModalHide: () => void
}

/** The comments of a video story, in a sheet over the video. */
export function StoryVideoCommentModal({ storyID, highlightedCommentId, ...props }: Props) {
  const { bottom } = useSafeAreaInsets()
  return (
    <ModalPresenter
      isVisible={props.isVisible}
      animationType="slide"
      position="bottom"
      avoidKeyboard
      onBackdropPress={props.onCloseModal}
      onBack={props.onCloseModal}
      onHidden={props.onModalHide}
    >
      <View
        qaTag="video-comments"
        width="100%"
        height="75%"
        backgroundColorScheme="primary"
        borderTopLeftRadius={12}
        borderTopRightRadius={12}
        paddingTop={20}
        paddingBottom={bottom}
      >
        <View flexDirection="row" flexAlignItems="center" paddingX={12} marginBottom={32}>
          <View flex={1}>
            <Text size="display-small" fontWeight="bold">{`${props.commentCount} Komentar`}</Text>
          </View>
          <Button
            variant="text"
            icon="close"
            noPadding
            qaTag="btn-close-comments"
            onClick={props.onCloseModal}
          />
        </View>
        <CommentContextProvider
          storyId={storyID}
          storyType="VIDEO_STORY"
          highlightedCommentId={highlightedCommentId}
        >
          <View flex={1}>
            <View flex={1} marginBottom={56}>
              <CommentListView
                storySlug={storyID}
                highlightedCommentId={highlightedCommentId}
                hideHeader
              />
            </View>
            <StickyComment isInSheet />
          </View>
        </CommentContextProvider>
      </View>
    </ModalPresenter>
  )
}
