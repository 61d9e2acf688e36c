import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StoryPublicationSubmissionStatus } from '@/core/data/schemaTypes'
import { getMap, setMap } from '@/core/data/store'
import type { StoryPublicationSubmission } from '@/core/data/types'
import { Button, Icon, ModalSlider, Text, View } from '@/uikit'
import { getRejectionReasons } from '../../my-content/getRejectionReasons'

const STORAGE_KEY = 'REJECTED_INFO_REF'
const SHOWN = 0
const ACKNOWLEDGED = 1

const readNoticeStates = () => getMap<Record<string, number | undefined>>(STORAGE_KEY) ?? {}
const setNoticeState = (id: string, value: number) =>
  setMap(STORAGE_KEY, { ...readNoticeStates(), [id]: value })

/** Shows the reasons of a rejection each time the editor opens, until the writer has acknowledged them. */
export function useRejectionNotice(submission?: StoryPublicationSubmission | null) {
  // Pending and withdrawn submissions have `rejectReasons`, too: an empty array.
  const rejected =
    submission?.status === StoryPublicationSubmissionStatus.REJECTED && submission.rejectReasons
      ? submission
      : null
  const id = rejected?.id
  const [isVisible, setIsVisible] = useState(false)
  useEffect(() => {
    if (!id || readNoticeStates()[id] === ACKNOWLEDGED) return
    setNoticeState(id, SHOWN)
    setIsVisible(true)
  }, [id])
  return (
    rejected && {
      submission: rejected,
      isVisible,
      open: () => setIsVisible(true),
      close: () => setIsVisible(false),
    }
  )
}

type Props = NonNullable<ReturnType<typeof useRejectionNotice>>

export function RejectionReasonsSheet({ submission, isVisible, close }: Props) {
  const { bottom } = useSafeAreaInsets()
  const acknowledge = () => {
    setNoticeState(submission.id, ACKNOWLEDGED)
    close()
  }
  return (
    <ModalSlider isVisible={isVisible} onSwipeComplete={close} onBackdropPress={close}>
      <View flex={1} padding={8} paddingBottom={16 + bottom} style={{ gap: 12 }}>
        <View flexDirection="row" flexAlignItems="center" style={{ gap: 8 }}>
          <Icon name="info" tintColor="red" />
          <Text size="large" fontWeight="bold">
            Alasan ditolak
          </Text>
        </View>
        <ScrollView contentContainerStyle={{ gap: 8 }}>
          {getRejectionReasons(submission).map(reason => (
            <Text key={reason}>{reason}</Text>
          ))}
        </ScrollView>
        <Button block variant="primary" onClick={acknowledge}>
          Mengerti
        </Button>
      </View>
    </ModalSlider>
  )
}
