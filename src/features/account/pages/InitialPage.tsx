import { useEffect } from 'react'
import { getItemFromStorage } from '@/core/data/store'
import type { PageProps } from '@/navigation/routes'

/** Leads to the home tab, or to the choice of channels on the first start. */
export default function InitialPage({ navigation }: PageProps<'InitialPage'>) {
  useEffect(() => {
    const chooseChannels = () => navigation.replace('ChannelOnboarding')
    getItemFromStorage('preferredChannels').then(channels => {
      if (channels) navigation.replace('Tab', { screen: 'Home' })
      else chooseChannels()
    }, chooseChannels)
  }, [navigation])
  return null
}
