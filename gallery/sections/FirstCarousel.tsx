import { useState } from 'react'
import { NewsCard, NewsCardSnapgramContainer, NewsContentDataBuilderV2, Text, View } from '@/uikit'
import { picture } from '../secondPictures'

const names = ['pasar-a', 'pantai-b', 'hutan-c', 'kota-d']
const story = NewsContentDataBuilderV2().setAuthorName('Sari Wulandari')
const configs = {
  dots: undefined,
  'full width with arrows': new Set(['FULL_WIDTH', 'USE_BUTTON_CONTROL', 'HIDE_INDICATOR']),
}

export default function FirstCarousel() {
  const [swipes, setSwipes] = useState<string[]>([])
  return (
    <View marginX={-16}>
      {Object.entries(configs).map(([name, flags]) => (
        <NewsCardSnapgramContainer
          key={name}
          qaTag={name}
          configs={flags}
          containerPadding={6}
          itemEdgePadding={14}
          handleSwipe={(index, from) => setSwipes([...swipes, `${from}→${index}`])}
        >
          {names.map(card => (
            <NewsCard
              key={card}
              variant="BIG"
              content={story.setTitle(`Kabar dari ${card.split('-')[0]}`).addConfig('BORDERED')}
              image={{ src: picture(card) }}
            />
          ))}
        </NewsCardSnapgramContainer>
      ))}
      <Text qaTag="swipes">{swipes.join(' ')}</Text>
    </View>
  )
}
