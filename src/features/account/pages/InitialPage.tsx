import type { ParamListBase } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'
import { useEffect } from 'react'
import { getItemFromStorage } from '@/core/data/store'

/** Leads to the home tab, or to the choice of channels on the first start. */
export default function InitialPage({ navigation }: StackScreenProps<ParamListBase>) {
  useEffect(() => {
    const chooseChannels = () => navigation.replace('ChannelOnboarding')
    getItemFromStorage('preferredChannels').then(channels => {
      if (channels) navigation.replace('Tab', { screen: 'Home' })
      else chooseChannels()
    }, chooseChannels)
  }, [navigation])
  return null
}
