import { Polling, View } from '@/uikit2'

const hour = 3600 * 1000
const at = (hours: number) => new Date(Date.now() + hours * hour)
const question = { content: 'Kapan sebaiknya jalan utama ditutup untuk kendaraan?' }
const options = (voted?: number) =>
  ['Setiap Minggu pagi', 'Setiap akhir pekan, dari pagi sampai malam', 'Tidak perlu'].map(
    (title, index) => ({
      title,
      value: String(index),
      vote: { voterCount: [12, 30, 3][index], isVoted: voted === index },
    }),
  )

export default function SecondPolling() {
  const poll = { question, options: options(), totalVoterCount: 45 }
  return (
    <View flexGap={40}>
      <Polling {...poll} startDate={at(-5)} endDate={at(5)} />
      <Polling {...poll} options={options(1)} startDate={at(-5)} endDate={at(72)} />
      <Polling {...poll} totalVoterCount={0} startDate={at(72)} endDate={at(90)} />
    </View>
  )
}
