import { NewsCardView } from '@/features/feed/NewsCardView'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { ReportPage } from '../report/ReportPage'
import { useReportedObject } from '../report/useReportedObject'

const loadingConfig = new Set(['PLACEHOLDER'])

/** Fetches the object to report, and then shows the form. */
export default function ReportPageQueryWrapper() {
  const { type = '', slug = '', commentID = '' } = useRouteParams<'Report'>()
  const { reported, ...state } = useReportedObject(type, slug, commentID)
  if (reported) return <ReportPage reported={reported} />
  return (
    <RecordFallback
      {...state}
      placeholder={<NewsCardView hideFooter variant="SMALL" config={loadingConfig} />}
    />
  )
}
