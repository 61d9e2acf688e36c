/*
 * Shows the hero card and the entry card of running news in their main states. The entry cards
 * start from one shared entry and add flags or labels to it, and the hero cards share a plain
 * object of props. Presses from the first hero, its follow button and the first entry card go into
 * one list, which the last sample prints in order.
 */
import { useState } from 'react'
import {
  Button,
  RunningNewsCard,
  RunningNewsContentDataBuilder,
  RunningNewsHeroCard,
  Text,
  View,
} from '@/uikit'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * Three cards extend this entry separately, so the builder's methods must return a new value for
 * the flags of one card to stay out of the next.
 */
const entry = RunningNewsContentDataBuilder()
  .setTitle('Jalur kereta Bandung kembali dibuka')
  .setPath('/sari/jalur-kereta')
  .setSummary('Kereta pertama berangkat pukul enam pagi setelah rel selesai diperiksa.')
  .setAuthorName('Sari Wulandari')
  .setAuthorAvatar(picture('potret-sari'))
  .addAuthorFlags('VERIFIED')
  .setDate(new Date('2026-03-02T08:00:00+07:00'))
/**
 * Each step passes on the value returned by addConfig, starting from an empty builder, so the
 * result has all four flags and no title, author or date.
 */
const loading = ['PLACEHOLDER', 'HIDE SUMMARY', 'HIDE AUTHOR', 'HIDE READ MORE'].reduce(
  (content, flag) => content.addConfig(flag),
  RunningNewsContentDataBuilder(),
)
const hero = {
  title: 'Banjir di pesisir utara',
  summary: 'Perkembangan terbaru dari tiga kabupaten, diperbarui sepanjang hari.',
  path: '/breakingnews/banjir',
  image: { src: picture('pantai-b') },
}

export default function FirstRunningNews() {
  const [presses, setPresses] = useState<string[]>([])
  // A new array is made because React compares state by reference and would skip the update after
  // a push. Pressing the hero and then the follow button prints 'hero, follow', so the list also
  // shows whether one touch reached both handlers.
  const press = (name: string) => setPresses([...presses, name])
  // The third entry card calls setSummary without an argument to replace the inherited summary
  // with undefined. The loading hero gets only a title and does not spread hero.
  return (
    <>
      <Sample name="RunningNewsHeroCard: live, with a button to follow">
        <RunningNewsHeroCard
          {...hero}
          configs={new Set(['PINNED', 'LIVE', 'ROUNDED'])}
          onClick={() => press('hero')}
          followButton={
            <Button size="small" onClick={() => press('follow')}>
              Ikuti
            </Button>
          }
        />
      </Sample>
      <Sample name="RunningNewsHeroCard: with its period, and while loading">
        <RunningNewsHeroCard
          {...hero}
          period="2–5 Maret 2026"
          configs={new Set(['HIDE SUMMARY'])}
        />
        <RunningNewsHeroCard title="Sedang memuat..." configs={new Set(['PLACEHOLDER'])} />
      </Sample>
      <Sample name="RunningNewsCard: newest, being read, for adults, while loading" isWide>
        <View>
          <RunningNewsCard
            content={entry.addConfig('LATEST').addConfig('TITLE LARGE SIZE')}
            handler={press}
          />
          <RunningNewsCard
            content={entry.addConfig('HIGHLIGHTED').addLabel('CURRENTLY READ').addLabel('PINNED')}
          />
          <RunningNewsCard
            content={entry.addConfig('ADULT CONTENT').setSummary().addConfig('HIDE READ MORE')}
          />
          <RunningNewsCard content={loading} />
        </View>
      </Sample>
      <Sample name="What has been pressed">
        <Text qaTag="presses">{presses.join(', ')}</Text>
      </Sample>
    </>
  )
}
