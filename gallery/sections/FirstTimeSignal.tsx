/*
 * Shows the prayer-time banner and the picture to share, each with a sponsor's colours and
 * without. Both take the same day from the kit's dummy schedules. The first banner's callbacks
 * write to one piece of state, and the text below it shows which of them ran last.
 */
import { useState } from 'react'
import { ScrollView } from 'react-native'
import {
  dummySchedules,
  getTheme,
  Space,
  Text,
  TimeSignalBanner,
  TimeSignalIGShare,
  View,
} from '@/uikit'
import { ThemeProvider } from '@/uikit/core/theme/ThemeProvider'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * The fifth entry, as the index starts at zero. The list must have at least five, or each sample
 * here gets `undefined`.
 */
const day = dummySchedules[4]
/**
 * Goes to the first shared picture; the second gets an empty object, to show it without configured
 * colours.
 */
const colorConfiguration = {
  primaryBackground: '#0f3d3e',
  primaryTextColor: '#ffffff',
  secondaryBackground: '#2f6f6b',
  secondaryTextColor: '#ffffff',
}

/** The app shows the banner and the picture to share in the light theme only. */
export default function FirstTimeSignal() {
  // Holds a word for the last press: 'video', 'jadwal' or the chosen province. A callback without
  // a region gives 'tidak ada'.
  const [last, setLast] = useState('Belum ada yang ditekan')
  return (
    <ThemeProvider theme={getTheme('default-light')}>
      <Sample name="TimeSignalBanner: in a sponsor's colours, with a video" isWide>
        <TimeSignalBanner
          schedule={day}
          bannerURL={picture('kotamalam-sahur')}
          backgroundColor="#0f3d3e"
          fontColor="#ffffff"
          videoURL="https://www.youtube.com/watch?v=lrvContoh01"
          onPlayVideo={() => setLast('video')}
          onSelectRegion={region => setLast(region?.data.province ?? 'tidak ada')}
          onClickLoadMore={() => setLast('jadwal')}
        />
        <View backgroundColor="white" paddingX={16}>
          <Text>{last}</Text>
        </View>
      </Sample>
      <Sample name="TimeSignalBanner" isWide>
        <TimeSignalBanner schedule={day} bannerURL={picture('kotamalam-sahur')} />
      </Sample>
      <Sample name="TimeSignalIGShare: wider than a phone, scroll it sideways" isWide>
        <ScrollView horizontal>
          <Space direction="horizontal" size={16}>
            <TimeSignalIGShare
              currentPrayerSchedule={day}
              colorConfiguration={colorConfiguration}
              region="Palangka Raya"
              backgroundImageUrl={picture('kotamalam-imsakiyah')}
            />
            <TimeSignalIGShare currentPrayerSchedule={day} colorConfiguration={{}} />
          </Space>
        </ScrollView>
      </Sample>
    </ThemeProvider>
  )
}
