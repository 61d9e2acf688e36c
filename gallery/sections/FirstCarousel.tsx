/*
 * Puts the same four cards into two carousels, one with dots and one in full width with arrows,
 * and prints the swipes that they report. Both get the same `row`, so their calls end up in one
 * list, in the order in which they happen.
 */
import { useState } from 'react'
import { NewsCard, NewsCardSnapgramContainer, NewsContentDataBuilderV2, Text } from '@/uikit'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * The part before "-" goes into the title: 'pasar-a' gives "Kabar dari pasar". The whole name
 * picks the picture and is the key.
 */
const names = ['pasar-a', 'pantai-b', 'hutan-c', 'kota-d']
const story = NewsContentDataBuilderV2().setAuthorName('Sari Wulandari')

export default function FirstCarousel() {
  const [swipes, setSwipes] = useState<string[]>([])
  const row = {
    // The new index comes first in the arguments but last in the log: a move from 0 to 1 is noted
    // as "0→1".
    handleSwipe: (index: number, from: number) => setSwipes([...swipes, `${from}→${index}`]),
    children: names.map(name => (
      <NewsCard
        key={name}
        variant="BIG"
        content={story.setTitle(`Kabar dari ${name.split('-')[0]}`)}
        image={{ src: picture(name) }}
      />
    )),
  }
  return (
    <>
      <Sample name="NewsCardSnapgramContainer: with dots" isWide>
        <NewsCardSnapgramContainer
          {...row}
          qaTag="dots"
          containerPadding={6}
          itemEdgePadding={14}
        />
      </Sample>
      <Sample name="NewsCardSnapgramContainer: in full width with arrows" isWide>
        <NewsCardSnapgramContainer
          {...row}
          qaTag="arrows"
          configs={new Set(['FULL_WIDTH', 'USE_BUTTON_CONTROL', 'HIDE_INDICATOR'])}
        />
      </Sample>
      <Sample name="The calls of handleSwipe">
        <Text qaTag="swipes">{swipes.join(' ')}</Text>
      </Sample>
    </>
  )
}
