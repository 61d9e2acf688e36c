import { useNavigation } from '@react-navigation/native'
import { useRouteParams } from '@/navigation/routes'
import { t } from '@/shell/texts'
import { PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { ArtworkStateView, Button, View } from '@/uikit'
import { getReportExplanation, reportKinds } from '../report/reportTexts'

export default function ReportSuccessPage() {
  const { type = '', value = '' } = useRouteParams<'ReportSuccess'>()
  const navigation = useNavigation()
  // If the report was sent after a login, `type` is the server's object type: `VIDEO_STORY` instead of `videoStory`.
  const kind =
    Object.values(reportKinds).find(({ objectType }) => objectType === type)?.type ?? type
  const isComment = kind === 'comment'
  const context = { report_type: kind, report_value: value }
  return (
    <Track part={{ page: PageTypes.REPORT_SUCCESS_PAGE, context }} dispatchOnMount>
      <View flex={1} flexJustifyContent="center" padding={20}>
        <ArtworkStateView
          type="email-verification"
          title="Terima kasih, laporan kamu telah diterima."
          description={getReportExplanation(isComment ? 'komentar' : 'konten')}
        >
          <View width="100%" marginTop={20}>
            <Button block variant="primary" onClick={() => navigation.goBack()}>
              {t('common:done', 'Selesai')}
            </Button>
          </View>
        </ArtworkStateView>
      </View>
    </Track>
  )
}
