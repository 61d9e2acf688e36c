/*
 * Holds the state of the report form and sends the report. A tap on `Laporkan` checks the length
 * of the description and opens either the error or the confirmation; only `send`, called from the
 * confirmation, starts the mutation. After a success the success page takes the place of the form.
 * After a failure the reason and description are still there, so the reader can try again.
 */
import { useRef, useState } from 'react'
import { ScrollView } from 'react-native'
import { mutationHook } from '@/core/data/queryHooks'
import type { ReportType } from '@/core/data/schemaTypes'
import { RouteActions, useStackNavigation } from '@/navigation/routes'
import { useNavigateAfterResponse } from '@/navigation/useNavigateAfterResponse'
import { KeyboardAvoidingPage } from '@/platform/keyboard'
import { t } from '@/shell/texts'
import { PageTypes, StoryTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { Button, ModalCard, Separator, Text, View } from '@/uikit'
import CreateReportMutation from '../operations/CreateReportMutation'
import { ReportContent } from './ReportContent'
import { ReportedPreview } from './ReportedPreview'
import { reportKinds } from './reportTexts'
import type { ReportedObject } from './useReportedObject'

const useCreateReport = mutationHook(CreateReportMutation)
/**
 * The error text in `ReportContent` names this number too, so change them together.
 */
const MIN_DESCRIPTION_LENGTH = 5

/** The form to report content or a user. The report is sent after a confirmation. */
export function ReportPage({ reported }: { reported: ReportedObject }) {
  // The same kind supplies the type for the server, the one for the success route and the title in
  // the texts.
  const { objectType, type, title } = reportKinds[reported.__typename]
  const navigation = useStackNavigation()
  const navigateAfterResponse = useNavigateAfterResponse()
  // Picking `OTHERS` adds a text field below the reasons. The content grows, and the view scrolls
  // to the end to show it. Before a reason is chosen, size changes such as the first layout don't
  // scroll.
  const scrollView = useRef<ScrollView>(null)
  const [reason, setReason] = useState<ReportType>()
  const [description, setDescription] = useState('')
  // Records only that the last tap on `Laporkan` found the text too short. The error also needs
  // `isTooShort`, so it goes away at the fifth character without another tap.
  const [showsLengthError, setShowsLengthError] = useState(false)
  const [isConfirming, setIsConfirming] = useState(false)
  const [createReport, { loading }] = useCreateReport()
  // Other reasons need no description. With `OTHERS`, 4 characters are too few and 5 are enough.
  const isTooShort = reason === 'OTHERS' && description.length < MIN_DESCRIPTION_LENGTH

  const send = () => {
    setIsConfirming(false)
    // Keeps a second call from sending another report while the first is on its way. It also
    // narrows `reason` for the code below.
    if (!reason || loading) return
    void createReport({
      variables: { report: { type: reason, objectType, objectID: reported.id, description } },
      onCompleted() {
        // For a video reported as spam this is `{ type: 'videoStory', value: 'spam' }`.
        const result = { type, value: reason.toLowerCase() }
        navigateAfterResponse(RouteActions.replace('ReportSuccess', result))
      },
      // `failureDialogLink` shows the error, and the form stays unchanged.
      onError: () => {},
    })
  }

  return (
    <Track
      part={{ page: PageTypes.REPORT_PAGE, context: getTrackingContext(reported) }}
      dispatchOnMount
    >
      <KeyboardAvoidingPage>
        <ScrollView
          ref={scrollView}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          bounces={false}
          onContentSizeChange={() => reason && scrollView.current?.scrollToEnd()}
        >
          <ReportedPreview reported={reported} />
          <Separator />
          <ReportContent
            objectType={objectType}
            title={title}
            reason={reason}
            // The second tap of a double tap on "Ya" may land on a reason.
            onReasonChange={next => !loading && setReason(next)}
            description={description}
            onDescriptionChange={setDescription}
            isTooShort={showsLengthError && isTooShort}
          />
        </ScrollView>
        <Separator />
        <View flexDirection="row" padding={12} style={{ gap: 12 }}>
          <View flex={1}>
            <Button block variant="line" onClick={() => navigation.goBack()}>
              {t('common:cancel', 'Batal')}
            </Button>
          </View>
          <View flex={1}>
            <Button
              block
              variant="primary"
              disabled={!reason || loading}
              onClick={() => {
                // Exactly one of the two becomes true, so the confirmation never opens over the
                // length error.
                setShowsLengthError(isTooShort)
                setIsConfirming(!isTooShort)
              }}
            >
              {t('common:report-it', 'Laporkan')}
            </Button>
          </View>
        </View>
      </KeyboardAvoidingPage>
      {isConfirming && (
        <ModalCard
          width="90%"
          height="200px"
          title="Konfirmasi"
          onClose={() => setIsConfirming(false)}
          actions={{
            cancel: { text: 'Batal', onClick: () => setIsConfirming(false) },
            proceed: { text: t('common:yes', 'Ya'), onClick: send },
          }}
        >
          <Text>{`Apakah kamu yakin akan melaporkan ${title.toLowerCase()} ini?`}</Text>
        </ModalCard>
      )}
    </Track>
  )
}

/** The tracking context. A comment has the context of its story. */
function getTrackingContext(reported: ReportedObject) {
  // A comment's object can be missing, hence the `?.` in the switch.
  const object = reported.__typename === 'Comment' ? reported.object : reported
  switch (object?.__typename) {
    case 'Story': {
      const story_type = object.isShowOnApp ? StoryTypes.APP_ONLY : StoryTypes.REGULAR
      // The story's ID is also its source here.
      return { story_id: object.id, source: object.id, story_type }
    }
    case 'VideoStory':
      return { video_id: object.id }
  }
  // Reached for a user, and for a comment whose object is neither a story nor a video.
  return {}
}
