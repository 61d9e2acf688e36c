import { useState } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import { refetchSources } from '@/core/data/refetchSources'
import { getString } from '@/core/data/store'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'
import { useFindAllChannelsQuery } from '@/features/account/operations/FindAllChannelsQuery'
import { useFindAllPinnedPremiumTopicsQuery } from '@/features/premium/operations/FindAllPinnedPremiumTopicsQuery'
import { useLogout } from '../../menu/useLogout'
import { composeMenuSections } from './composeMenuSections'

/** The rows of the menu. They depend on the current user, the pinned premium topics and the channels. */
export function useComposeMenuSectionItem() {
  const [isAboutVisible, setIsAboutVisible] = useState(false)
  const user = useFindCurrentUserQuery({
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  const gallery = useFindTopicBySlugQuery({
    variables: { slug: 'galeri-foto' },
    errorPolicy: 'ignore',
    context: { persistedQuery: true },
    notifyOnNetworkStatusChange: true,
  })
  const premiumTopics = useFindAllPinnedPremiumTopicsQuery({
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  const channels = useFindAllChannelsQuery({
    context: { persistedQuery: true },
    notifyOnNetworkStatusChange: true,
  })
  const currentUser = user.data?.FindCurrentUser
  const isReaderUnknown = !user.data && Boolean(getString('access_token'))
  const logout = useLogout({ currentUser })
  const loading = [user, gallery, premiumTopics, channels].some(source => source.loading)

  return {
    sectionsData: composeMenuSections({
      currentUser,
      isReaderUnknown,
      premiumTopics: premiumTopics.data?.FindAllPinnedPremiumTopics ?? [],
      channels: channels.data?.FindAllChannels ?? [],
      galleryTopicID: gallery.data?.FindTopicBySlug?.id,
      about: {
        name: 'About Lorvanta',
        onClick: () => setIsAboutVisible(isVisible => !isVisible),
        isVisible: isAboutVisible,
      },
      login: () => AuthHelper.requireLogin(),
      logout,
    }),
    loading,
    hasFailed: isReaderUnknown && Boolean(user.error),
    refetch() {
      if (!loading) refetchSources(user, channels, gallery, premiumTopics)
    },
  }
}
