import { useState } from 'react'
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
import { picture } from '../secondPictures'

const day = dummySchedules[4]
const colorConfiguration = {
  primaryBackground: '#0f3d3e',
  primaryTextColor: '#ffffff',
  secondaryBackground: '#2f6f6b',
  secondaryTextColor: '#ffffff',
}

export default function FirstTimeSignal() {
  const [last, setLast] = useState('')
  return (
    <View marginX={-16}>
      <Space direction="vertical" size={20}>
        {/* The app shows banner and share picture in the light theme only. */}
        <ThemeProvider theme={getTheme('default-light')}>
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
          <Text qaTag="last">{last}</Text>
          <TimeSignalBanner schedule={day} bannerURL={picture('kotamalam-sahur')} />
          <TimeSignalIGShare
            currentPrayerSchedule={day}
            colorConfiguration={colorConfiguration}
            region="Palangka Raya"
            backgroundImageUrl={picture('kotamalam-imsakiyah')}
          />
          <TimeSignalIGShare currentPrayerSchedule={day} colorConfiguration={{}} />
        </ThemeProvider>
      </Space>
    </View>
  )
}
