/*
 * Shows the kit's tab controls in two samples that keep their positions in different ways. `Tabs`
 * holds its own position, so the buttons below it reach in through a ref, while `TabBar` is told
 * its position from state here and reports presses through `jumpTo`. Both draw on the one `routes`
 * list, cut to length with `slice`. The theme's background colours come from `ThemeConsumer`.
 */
import { useRef, useState } from 'react'
import { Button, Icon, Space, TabBar, Tabs, Text, ThemeConsumer, View } from '@/uikit'
import type { TabsHandle } from '@/uikit/controls/tabs/Tabs'
import { Sample } from '../Sample'

const channels = [
  'Beranda',
  'News',
  'Bola & Sports',
  'Entertainment',
  'Bisnis',
  'Food & Travel',
  'Otomotif',
]
/**
 * The title doubles as the key, so two channels with the same title would clash in `Tabs` and in
 * the `findIndex` lookup below.
 */
const routes = channels.map(title => ({ key: title, title }))

export default function FirstTabs() {
  const tabs = useRef<TabsHandle>(null)
  // Switches between 2 and the full 7, which adds and removes routes while `Tabs` stays mounted.
  const [count, setCount] = useState(routes.length)
  // Belongs to `TabBar` alone. `jumpTo` gives a key, which is turned back into a number: 'Bola &
  // Sports' becomes 2.
  const [index, setIndex] = useState(0)
  return (
    <ThemeConsumer>
      {({ common: { background } }) => (
        <>
          <Sample name="Tabs" isWide>
            <View height={160}>
              <Tabs
                ref={tabs}
                routes={routes.slice(0, count)}
                scene={({ route }) => (
                  <Text style={{ padding: 16 }}>{`Halaman ${route.title}`}</Text>
                )}
                backgroundColor={background.primary}
                pressColor={background.secondary}
                addOnRight={
                  <View paddingX={16}>
                    <Icon name="setting" tintColor="primary" />
                  </View>
                }
              />
            </View>
            <Space direction="horizontal" size="small" paddingX={16}>
              <Button onClick={() => tabs.current?.setIndex(4)}>Buka Bisnis</Button>
              <Button onClick={() => setCount(count > 2 ? 2 : routes.length)}>
                {count > 2 ? 'Sisakan dua' : 'Tampilkan semua'}
              </Button>
            </Space>
          </Sample>
          <Sample name="TabBar: titles that share the width" isWide>
            <TabBar
              scrollEnabled={false}
              navigationState={{ index, routes: routes.slice(0, 3) }}
              jumpTo={key => setIndex(routes.findIndex(route => route.key === key))}
              backgroundColor={background.primary}
            />
          </Sample>
        </>
      )}
    </ThemeConsumer>
  )
}
