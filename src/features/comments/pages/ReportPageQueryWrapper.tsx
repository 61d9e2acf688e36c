import { useRoute } from '@react-navigation/native'
import { NotFoundView } from '@/features/channels/NotFoundView'
import { NewsCardView } from '@/features/home-classic/feed/NewsCardView'
import { ReportPage } from '../report/ReportPage'
import { useReportedObject } from '../report/useReportedObject'

const loadingConfig = new Set(['PLACEHOLDER'])

/** Finds what a report is about. */
export default function ReportPageQueryWrapper() {
  const params = (useRoute().params ?? {}) as Record<string, unknown>
  const read = (name: string) => (typeof params[name] === 'string' ? params[name] : '')
  const { reported, loading } = useReportedObject(read('type'), read('slug'), read('commentID'))
  if (reported) return <ReportPage reported={reported} />
  if (!loading) return <NotFoundView />
  return <NewsCardView hideFooter variant="SMALL" config={loadingConfig} />
}
