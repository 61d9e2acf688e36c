import { NewsCardView } from '@/features/home-classic/feed/NewsCardView'
import { NotFoundView } from '@/navigation/NotFoundView'
import { useRouteParams } from '@/navigation/routes'
import { ReportPage } from '../report/ReportPage'
import { useReportedObject } from '../report/useReportedObject'

const loadingConfig = new Set(['PLACEHOLDER'])

/** Finds what a report is about. */
export default function ReportPageQueryWrapper() {
  const { type = '', slug = '', commentID = '' } = useRouteParams<'Report'>()
  const { reported, loading } = useReportedObject(type, slug, commentID)
  if (reported) return <ReportPage reported={reported} />
  if (!loading) return <NotFoundView />
  return <NewsCardView hideFooter variant="SMALL" config={loadingConfig} />
}
