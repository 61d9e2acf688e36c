import { dummySchedules, Space, TimeSignalTable, View } from '@/uikit'

const today = new Date().getDate()
const week = dummySchedules.slice(Math.max(0, today - 4), today + 3)
const sponsor = {
  primaryBackground: '#0f3d3e',
  primaryTextColor: '#ffffff',
  secondaryBackground: '#2f6f6b',
}

export default function FirstTimeSignalTable() {
  return (
    <View marginX={-16}>
      <Space direction="vertical" size={12}>
        <TimeSignalTable schedules={week} />
        <TimeSignalTable
          schedules={week}
          colorConfiguration={sponsor}
          footer="Sumber: Bimas Islam Kementerian Agama RI"
        />
        <TimeSignalTable schedules={week} colorConfiguration={{}} />
        <TimeSignalTable schedules={week.slice(0, 3)} loading />
        <TimeSignalTable schedules={[]} />
      </Space>
    </View>
  )
}
