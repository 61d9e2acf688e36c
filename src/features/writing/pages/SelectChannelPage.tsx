import { ScrollView } from 'react-native'
import { useFindAllChannelsQuery } from '@/features/account/operations/FindAllChannelsQuery'
import { LoadingView } from '@/features/feed/LoadingView'
import { ServerDown } from '@/shell/ServerDown'
import { Radio } from '@/uikit'
import { SettingRow } from '../publish/SettingRow'
import { useDraftSetting } from '../publish/useDraftSetting'

export default function SelectChannelPage() {
  const [chosen, choose, isLocked] = useDraftSetting('channel', channel => ({
    type: 'set_channel',
    channel,
  }))
  const { data, loading, refetch } = useFindAllChannelsQuery({ notifyOnNetworkStatusChange: true })
  const channels = data?.FindAllChannels
  if (!channels)
    return loading ? <LoadingView loadingText="" /> : <ServerDown onRetry={() => refetch()} />
  return (
    <ScrollView>
      {channels.map(channel => (
        <SettingRow
          key={channel.id}
          role="radio"
          aria-checked={channel.id === chosen?.id}
          title={channel.name ?? ''}
          disabled={isLocked}
          onPress={() => choose(channel)}
        >
          <Radio selected={channel.id === chosen?.id} disabled={isLocked} />
        </SettingRow>
      ))}
    </ScrollView>
  )
}
