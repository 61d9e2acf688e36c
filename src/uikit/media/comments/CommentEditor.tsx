import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import {
  type BlurEvent,
  type FocusEvent,
  View as NativeView,
  PixelRatio,
  StyleSheet,
  TextInput,
  TouchableOpacity,
} from 'react-native'
import type { MentionedUser } from '@/document/mentions/MentionUtils'
import { device } from '@/platform/device'
import { keepFocus, nativeField } from '@/platform/textField'
import { useWidth } from '@/platform/useWidth'
import { Separator } from '../../core/primitives/Separator'
import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'
import { MentionSuggestions } from './MentionSuggestions'
import {
  changeText,
  getMentionKeyword,
  insertMention,
  type MentionText,
  readMentionMarkup,
  removeSentText,
  replaceAddressee,
} from './mentionText'
import { SendButton } from './SendButton'
import { toCommentDocument } from './toCommentDocument'
import { type FetchedUser, type UserFetcher, useMentionSuggestions } from './useMentionSuggestions'

export interface CommentEditorHandle {
  focus(): void
  blur(): void
  /** Empties the field. With `sent` only the sent text is removed, and text that was typed after it stays. */
  clear(sent?: MentionText): void
  isEmpty(): boolean
}

export interface CommentEditorProps {
  /** The initial text. A string has its mentions in the form "@[name](username#id)". Later values are ignored. */
  value?: string | MentionText | null
  /**
   * The user who is replied to. The text starts with a mention of this user. When `addressee` changes, the typed text
   * stays.
   */
  addressee?: MentionedUser
  autoFocus?: boolean
  /** Ignored: the placeholder is always "Tulis komentar...", or "Tulis..." in a narrow field. */
  placeholder?: string
  /** Called with the field's handle when it mounts, and with null when it unmounts. */
  editorRef?: (handle: CommentEditorHandle | null) => void
  qaTag?: { commentEditor?: string; commentSendButton?: string }
  userFetcher?: UserFetcher
  /** Called with the comment's document in JSON. The caller has to call `clear` when the comment has been sent. */
  onCommentSubmit?: (
    document: string,
    clear: () => void,
    mentionedUserIDs: string[],
    content: MentionText,
  ) => void
  /** Called when the reader has deleted the whole text. */
  onEmpty?: () => void
  /** Called when the field unmounts, with its text. */
  onLeave?: (content: MentionText) => void
  /** Empties the field right after `onCommentSubmit`. */
  autoClear?: boolean
  submitLoading?: boolean
  disableSubmit?: boolean
  /** Rendered beside the field while it isn't focused. */
  buttonGroupComponent?: ReactNode
  hideFormInput?: boolean
  /** If this is true, a press on the field calls `onTouchOverlay` instead of focusing the field. */
  enableOverlay?: boolean
  onTouchOverlay?: () => void
  handleTouch?: () => void
  onFocus?: (event: FocusEvent) => void
  onBlur?: (event: BlurEvent) => void
  onClickMention?: () => void
  onViewMentionList?: () => void
}

const empty = readMentionMarkup('')

/** The width of the placeholder with letters of the usual size, and that of the space beside it. */
const [PLACEHOLDER_WIDTH, SIDES] = [124, 40]

/** The field for a comment. After "@" and a name it suggests users to mention. */
export function CommentEditor(props: CommentEditorProps) {
  const { qaTag, submitLoading, hideFormInput } = props
  const theme = useTheme()
  const { fontFamily } = useUikit()
  const input = useRef<TextInput>(null)
  const [isFocused, setIsFocused] = useState(false)
  const [width, measuredView] = useWidth()
  // On a second line, the placeholder would make the empty field higher.
  const isNarrow = width > 0 && width < SIDES + PLACEHOLDER_WIDTH * PixelRatio.getFontScale()
  const [content, setContent] = useState(() =>
    typeof props.value === 'string' ? readMentionMarkup(props.value) : (props.value ?? empty),
  )
  // On a busy phone "send" can be pressed before React has rendered the last letters.
  const newest = useRef(content)
  useLayoutEffect(() => {
    newest.current = content
  }, [content])
  // Only set right after the text was changed by code. Otherwise the system controls the caret.
  const [forcedCaret, setForcedCaret] = useState<number>()
  const [addressee, setAddressee] = useState<MentionedUser>()
  if (addressee?.id !== props.addressee?.id) {
    const next = replaceAddressee(content, addressee, props.addressee)
    setAddressee(props.addressee)
    setContent(next)
    setForcedCaret(next.caret)
  }
  const keyword = getMentionKeyword(content)
  const suggestions = useMentionSuggestions(keyword, props.userFetcher, props.onViewMentionList)

  const reportHandle = useEffectEvent((handle: CommentEditorHandle | null) =>
    props.editorRef?.(handle),
  )
  const reportLeave = useEffectEvent(() => props.onLeave?.(content))
  const isEmpty = useEffectEvent(() => !content.text)
  useEffect(() => {
    if (hideFormInput) return
    reportHandle({
      focus: () => input.current?.focus(),
      blur: () => input.current?.blur(),
      clear: sent => setContent(current => (sent ? removeSentText(current, sent) : empty)),
      isEmpty: () => isEmpty(),
    })
    return () => {
      reportHandle(null)
      reportLeave()
    }
  }, [hideFormInput])

  const chooseMention = ({ id, name, username }: FetchedUser) => {
    const next = insertMention(content, { id: id ?? '', name, username })
    setContent(next)
    setForcedCaret(next.caret)
    suggestions.reset()
    props.onClickMention?.()
  }

  const send = () => {
    const { onCommentSubmit, autoClear } = props
    const sent = newest.current
    if (!sent.text || !onCommentSubmit) return
    const [document, mentionedUserIDs] = toCommentDocument(sent)
    // Text that is typed while the comment is being sent belongs to the next comment.
    const clear = () => setContent(current => removeSentText(current, sent))
    onCommentSubmit(document, clear, mentionedUserIDs, sent)
    if (autoClear) setContent(empty)
  }

  const { editor } = theme.comment
  // The light theme's grey couldn't be read in the dark theme.
  const placeholderColor = theme.type === 'dark' ? theme.scheme.input.textPlaceholder : 'gray60'
  return (
    <View backgroundColor={theme.common.background.primary}>
      <Separator color={editor.topBorder} />
      <View
        flexDirection="row"
        flexAlignItems="center"
        flexJustifyContent={hideFormInput ? 'flex-end' : undefined}
        paddingX={16}
        paddingY={8}
      >
        {!hideFormInput && (
          <View flex={1}>
            {suggestions.isShown && (
              <MentionSuggestions {...suggestions} onChoose={chooseMention} />
            )}
            <View marginTop={suggestions.isShown ? 12 : 0}>
              <NativeView
                {...measuredView}
                onStartShouldSetResponderCapture={() => {
                  props.handleTouch?.()
                  return false
                }}
              >
                <TextInput
                  ref={input}
                  multiline
                  editable={!props.enableOverlay}
                  autoFocus={props.autoFocus}
                  accessibilityLabel={qaTag?.commentEditor}
                  testID={qaTag?.commentEditor}
                  placeholder={isNarrow ? 'Tulis...' : 'Tulis komentar...'}
                  placeholderTextColor={colors[placeholderColor]}
                  underlineColorAndroid="transparent"
                  value={content.text}
                  selection={
                    forcedCaret === undefined ? undefined : { start: forcedCaret, end: forcedCaret }
                  }
                  onChangeText={text => {
                    setForcedCaret(undefined)
                    newest.current = changeText(newest.current, text)
                    setContent(current => changeText(current, text))
                    if (!text) props.onEmpty?.()
                  }}
                  onSelectionChange={({ nativeEvent: { selection } }) => {
                    setForcedCaret(undefined)
                    setContent(current => ({ ...current, caret: selection.end }))
                  }}
                  onFocus={event => {
                    setIsFocused(true)
                    props.onFocus?.(event)
                  }}
                  onBlur={event => {
                    setIsFocused(false)
                    props.onBlur?.(event)
                  }}
                  style={[
                    styles.field,
                    nativeField,
                    {
                      fontFamily: fontFamily?.default,
                      color: colors[editor.textColor],
                      backgroundColor: colors[editor.background],
                      borderColor: colors[theme.scheme.border],
                    },
                  ]}
                />
              </NativeView>
              {props.enableOverlay && (
                <TouchableOpacity
                  accessibilityRole="button"
                  accessibilityLabel="Tulis komentar..."
                  onPress={props.onTouchOverlay}
                  style={styles.overlay}
                />
              )}
            </View>
          </View>
        )}
        {isFocused && !hideFormInput ? (
          <View marginLeft={16} flexAlignSelf="flex-end" {...keepFocus}>
            <SendButton
              isEnabled={Boolean(content.text.trim()) && !submitLoading && !props.disableSubmit}
              isLoading={submitLoading}
              qaTag={qaTag?.commentSendButton}
              onPress={send}
            />
          </View>
        ) : (
          props.buttonGroupComponent
        )}
      </View>
    </View>
  )
}

const borderRadius = device.systemName === 'ios' ? 20 : 32

const styles = StyleSheet.create({
  field: {
    maxHeight: 68,
    minHeight: 40,
    paddingHorizontal: 16,
    paddingTop: device.systemName === 'ios' ? 6 : 8,
    paddingBottom: 8,
    borderWidth: 1,
    borderRadius,
    fontSize: 16,
    textAlignVertical: 'center',
  },
  overlay: { ...StyleSheet.absoluteFill, borderRadius, zIndex: 1 },
})
