import { useApolloClient } from '@apollo/client/react'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { DataError } from '@/core/data/errors'
import type { FindVideoByID } from '@/core/data/types'
import { clipboard } from '@/platform/clipboard'
import { settings } from '@/settings'
import { Button, Text, View } from '@/uikit'
import FindVideoByIDQuery from '../../operations/FindVideoByIDQuery'
import type { VerticalVideoItem } from './verticalVideoItem'

type Report = { videoStoryID: string; videoID: string } & (
  | { type: 'SUCCESS'; prevVideoPath: string; newVideoPath: string }
  | { type: 'FAILED'; messages: string[] }
)

/** Fetches a new URL for a video. The pager gets it through the cache. In staging builds a panel shows the result. */
export function useURLRefresh() {
  const client = useApolloClient()
  const [report, setReport] = useState<Report>()

  async function refreshURL({ id, videoID, path }: VerticalVideoItem) {
    const ids = { videoStoryID: id, videoID }
    const result = await client
      .query<FindVideoByID>({
        query: FindVideoByIDQuery.query,
        variables: { id: videoID },
        fetchPolicy: 'network-only',
      })
      .then(
        ({ data }): Report => {
          const newVideoPath = data?.FindVideoByID?.url ?? ''
          return { type: 'SUCCESS', ...ids, prevVideoPath: path, newVideoPath }
        },
        (error: DataError): Report => {
          const messages = (error.graphQLErrors ?? [error]).map(({ message }) => message)
          return { type: 'FAILED', ...ids, messages }
        },
      )
    if (settings.RELEASE_STAGE === 'staging') setReport(result)
  }

  return {
    refreshURL,
    debugPanel: report && <DebugPanel report={report} onClose={() => setReport(undefined)} />,
  }
}

function DebugPanel({ report, onClose }: { report: Report; onClose: () => void }) {
  const lines = [
    `status: ${report.type}`,
    `videoStoryID: ${report.videoStoryID}`,
    `videoID: ${report.videoID}`,
    ...(report.type === 'SUCCESS'
      ? [`prevVideoPath: ${report.prevVideoPath}`, `newVideoPath: ${report.newVideoPath}`]
      : ['Error Messages', ...report.messages]),
  ]
  const copy = () => {
    void clipboard.setText(JSON.stringify(report))
    onClose()
  }
  return (
    <View backgroundColor="black" padding={20} style={styles.panel}>
      <Text color="white">{lines.join('\n')}</Text>
      <Button block onClick={copy}>
        Close & Copy
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', top: 0, left: 0, right: 0, gap: 12 },
})
