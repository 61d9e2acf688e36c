import { LoadingView } from '@/features/feed/LoadingView'
import { NotFoundView } from '@/navigation/NotFoundView'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { useProfileHandler } from '@/navigation/useProfileHandler'
import { PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { OrganisationInfoView } from './OrganisationInfoView'

/** A publisher's organisation and editorial board. */
export default function OrganisationInfoPageWrapper() {
  const { author } = useRouteParams<'Organization'>()
  return author ? <PublisherInfo slug={author} /> : <NotFoundView />
}

function PublisherInfo({ slug }: { slug: string }) {
  const { publisherData: publisher, loading, error, refetch } = useProfileHandler({ slug })
  if (!publisher) {
    return (
      <RecordFallback
        loading={loading}
        error={error}
        onRetry={refetch}
        placeholder={<LoadingView />}
      />
    )
  }
  const part = { page: PageTypes.PUBLISHER_INFORMATION, context: { source: publisher.id } }
  return (
    <Track part={part} dispatchOnMount>
      <OrganisationInfoView publisher={publisher} />
    </Track>
  )
}
