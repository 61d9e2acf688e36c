import { Text } from '../primitives/Text'
import { View } from '../primitives/View'

interface AiUsageExplainerProps {
  showTitle: boolean
  bottomSafeSpaceArea: number
}

export function AiUsageExplainer({ showTitle, bottomSafeSpaceArea }: AiUsageExplainerProps) {
  return (
    <View flexDirection="column" flexGap={16} style={{ marginBottom: bottomSafeSpaceArea }}>
      {showTitle && (
        <Text fontWeight="bold" size="display-medium">
          Bagaimana Kami Menggunakan AI
        </Text>
      )}
      <Text size="large" family="serif">
        Halaman ini menjelaskan bagaimana kami menggunakan AI untuk mendukung pekerjaan kami, dengan
        penuh kehati-hatian dan tanggung jawab.
      </Text>
      <Text size="large" family="serif">
        Berbasis kecerdasan buatan (AI) yang dirancang untuk membantu pengguna menyelesaikan
        berbagai tugas secara lebih cepat, cerdas, dan efisien. Mulai dari menulis, merangkum,
        menerjemahkan, hingga membuat visual—semua bisa dilakukan dalam satu tempat.
      </Text>
    </View>
  )
}
