import { useRef, useState } from 'react'
import { Button, Icon, Tabs, Text, View } from '@/uikit'
import type { TabsHandle } from '@/uikit/controls/tabs/Tabs'

const channels = [
  'Beranda',
  'News',
  'Bola & Sports',
  'Entertainment',
  'Bisnis',
  'Food & Travel',
  'Otomotif',
]
const routes = channels.map(title => ({ key: title, title }))

export default function FirstTabs() {
  const tabs = useRef<TabsHandle>(null)
  const [count, setCount] = useState(routes.length)
  return (
    <View>
      <View height={300}>
        <Tabs
          ref={tabs}
          routes={routes.slice(0, count)}
          scene={({ route }) => <Text style={{ padding: 16 }}>{`Halaman ${route.title}`}</Text>}
          backgroundColor="white"
          pressColor="gray20"
          addOnRight={<Icon name="setting" tintColor="black" />}
        />
      </View>
      <Button onClick={() => tabs.current?.setIndex(4)}>Buka Bisnis</Button>
      <Button onClick={() => setCount(2)}>Sisakan dua</Button>
      <Button onClick={() => setCount(0)}>Kosongkan</Button>
    </View>
  )
}
