import { formatDateTime, Text, View } from '@/uikit'

/** The date and time at which a scheduled draft will be published. */
export const ScheduleNotice = ({ date }: { date: string }) => (
  <View backgroundColor="blueLightest" borderRadius={6} padding={12} marginX={20} marginBottom={16}>
    <Text size="small" fontWeight="medium" color="blueDarkest">
      {`Dijadwalkan tayang pada ${formatDateTime(date)} WIB. Jika konten tidak tayang sesuai jadwal, mohon menunggu hingga tim lorvanta mempublikasikan ulang kontenmu.`}
    </Text>
  </View>
)
