import type { ReactNode } from 'react'
import { Centred } from '@/platform/list/centreEmptyState'
import { ArtworkStateView } from '@/uikit'
import { t } from './texts'

interface Props {
  /** A key of the kit's `contentMap`, which has the picture and the texts. */
  type?: string
  title?: string
  description?: string
  qaTag?: string
  children?: ReactNode
}

/** Fills a page that has no content, for example because of an error or an empty list. */
export const InvariantView = ({ type, ...props }: Props) => (
  <ArtworkStateView type={type || 'error-page'} {...props} />
)

export const NotFoundState = (props: Pick<Props, 'qaTag' | 'children'>) => (
  <Centred>
    <InvariantView
      type="not-found-page"
      title={t('common:error.code-404.title', 'Maaf, halaman tidak ditemukan')}
      description={t(
        'common:error.code-404.desc',
        'Tapi tenang, masih banyak konten menarik lainnya',
      )}
      {...props}
    />
  </Centred>
)
