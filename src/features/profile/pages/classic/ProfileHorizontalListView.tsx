import type { SimpleUser } from '@/core/data/types'
import { RecyclingList } from '@/platform/list'
import { InvariantView } from '@/shell/InvariantView'
import { t } from '@/shell/texts'
import { Button, Separator, Text, View } from '@/uikit'
import { ProfileListItemView } from '../../classic/ProfileListItemView'

interface Props {
  title: string
  loading: boolean
  profiles?: SimpleUser[]
  showMore?: boolean
  handleFetchMore?: () => void
}

/** A vertical list of users. Only the button at its end fetches the next page. */
export const ProfileHorizontalListView = ({ title, profiles = [], ...more }: Props) => (
  <RecyclingList
    data={profiles}
    keyExtractor={({ id }, index) => `${id}-${index}`}
    renderItem={({ item }) => <Row user={item} />}
    ItemSeparatorComponent={Line}
    showsVerticalScrollIndicator={false}
    ListHeaderComponent={
      <>
        <View padding={12}>
          <Text size="small" fontWeight="medium">
            {title}
          </Text>
        </View>
        <Separator />
      </>
    }
    isLoading={more.loading}
    ListEmptyComponent={more.loading ? <Placeholders /> : <NoUsers />}
    ListFooterComponent={<Footer {...more} />}
  />
)

const Row = ({ user }: { user?: SimpleUser }) => (
  <View padding={12}>
    <ProfileListItemView user={user} />
  </View>
)

const Line = () => (
  <View marginX={12}>
    <Separator />
  </View>
)

const Placeholders = () => (
  <>
    <Row />
    <Line />
    <Row />
    <Line />
    <Row />
  </>
)

const NoUsers = () => (
  <View padding={12}>
    <InvariantView type="not-found-page" title={t('common:empty.user.content', 'Tidak ada user')} />
  </View>
)

function Footer({ loading, showMore, handleFetchMore }: Omit<Props, 'title'>) {
  const canFetchMore = Boolean(showMore) && !loading
  return (
    <>
      <Separator />
      <View
        paddingY={12}
        flexDirection="row"
        flexJustifyContent={canFetchMore ? 'flex-end' : 'center'}
      >
        <Button
          size="small"
          variant="text"
          icon={canFetchMore ? 'chevron-next-gray' : undefined}
          iconPosition="right"
          iconColor="gray60"
          disabled={!canFetchMore}
          // The disabled button still has a text to be read, so it must not fade.
          style={{ filter: 'none' }}
          onClick={handleFetchMore}
        >
          <FooterText loading={loading} showMore={showMore} />
        </Button>
      </View>
    </>
  )
}

function FooterText({ loading, showMore }: Pick<Props, 'loading' | 'showMore'>) {
  if (loading) return <Text colorScheme="secondary">{`${t('common:load', 'Memuat')}...`}</Text>
  if (showMore) return <Text color="blueDark">{t('common:see-more', 'Lihat lainnya')}</Text>
  return (
    <Text colorScheme="secondary">
      {t('common:all-has-been-displayed', 'Sudah ditampilkan semua')}
    </Text>
  )
}
