import {
  LrvplusHeroCard,
  LrvplusRegularCard,
  PremiumTopicCard,
  Separator,
  TopicCard,
  View,
} from '@/uikit2'
import { picture } from '../pictures'

const description = 'Kumpulan laporan dari sungai, pasar dan rumah panggung di tepinya.'

export default function SecondTopicCards() {
  return (
    <View style={{ marginHorizontal: -16 }}>
      <LrvplusHeroCard
        imageUrl={picture('gunung-plus')}
        title="Jalan Pulang ke Gunung"
        description={description}
        subscribeButton={{ isSubscribe: false }}
      />
      <LrvplusHeroCard
        title="Sedang Memuat"
        description={description}
        configs={new Set(['PLACEHOLDER'])}
        subscribeButton={{ isSubscribe: true }}
      />
      <View flexDirection="row" flexGap={12} padding={20}>
        <View flex={1}>
          <LrvplusRegularCard
            to="/lorvanta-plus/a"
            imageUrl={picture('pantai-plus')}
            title="Laut yang Menyempit"
            configs={new Set(['PINNED'])}
          />
        </View>
        <View flex={1}>
          <LrvplusRegularCard title="x" configs={new Set(['PLACEHOLDER'])} />
        </View>
      </View>
      <TopicCard
        to="/topic/pasar"
        variant="HERO"
        image={picture('pasar-topik')}
        title="Pasar Tradisional"
        summary={{ type: 'raw', content: description }}
        footer={new Set(['READ MORE', 'VIDEO', 'AUDIO'])}
      />
      <Separator size="small" />
      <TopicCard image={picture('kopi-topik')} title="Kopi Nusantara" />
      <PremiumTopicCard
        gradient={[
          { hexColor: '#7E1F86', opacity: 100, position: 0 },
          { hexColor: '#2B0F54', opacity: 100, position: 1 },
        ]}
        imageLogo={picture('lambang-premium')}
        title="Menuju Pemilu"
        description={description}
      />
    </View>
  )
}
