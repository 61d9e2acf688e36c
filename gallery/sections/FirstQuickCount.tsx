/*
 * Shows the election widget with a real count and two quick counts, then with the real count
 * alone. The helper count joins a fixed list of pairs with a list of shares to build each result,
 * so all results have the same names, colours and pictures. Presses on the first widget are
 * written out as text below it.
 */
import { useState } from 'react'
import { formatDate, Text, View, WidgetQuickCount, WidgetQuickCountAction } from '@/uikit'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * The position matters: it selects the share and the number in the picture's name.
 */
const pairs = [
  ['Sinta Wardhani – Rama Adiputra', '#1d6fb8'],
  ['Budi Santika – Laila Nuraini Kusuma Dewi', '#d62839'],
  ['Kartika Dewanti – Yonas Rumbiak', '#1f7a5a'],
]
/**
 * Shares must be in the order of pairs and of the same length, as a missing one would leave
 * percentage undefined. For index 0 the picture is 'potret-calon-1', because its numbering starts
 * at one.
 */
const count = (source: string, completedPercentage: number, shares: number[]) => ({
  source,
  info: {
    completedPercentage,
    updatedAt: formatDate('2026-02-14T12:40:00Z', 'd MMM yyyy HH:mm', {
      withoutDistance: true,
      withTimeZoneSuffix: true,
    }),
  },
  statistics: pairs.map(([name, color], index) => ({
    name,
    color,
    percentage: shares[index],
    image: { src: picture(`potret-calon-${index + 1}`), alt: name },
  })),
})
/**
 * The shares add up to 100 in two of the results and to 99.9 in the first quick count, which also
 * has a pair at 0.
 */
const data = {
  realCount: count('Komisi Pemilihan', 61.4, [41.2, 35.7, 23.1]),
  quickCount: [
    count('Lembaga Hitung Cepat Nusantara', 98.1, [71.8, 28.1, 0]),
    count('Pusat Data Kampus', 96.5, [40.9, 36.4, 22.7]),
  ],
}
const banner = { src: picture('gedung-hitung-cepat'), alt: 'quick-count-banner' }

export default function FirstQuickCount() {
  const [last, setLast] = useState('Belum ada yang ditekan')
  // The action is used as an index into WidgetQuickCountAction to get readable text, and an action
  // without data simply adds no source. Pressing the second widget clears the line under the
  // first, as both write to the same state.
  return (
    <>
      <Sample name="WidgetQuickCount" isWide>
        <WidgetQuickCount
          data={data}
          banner={banner}
          onClick={({ action, data: result }) =>
            setLast(`${WidgetQuickCountAction[action]} ${result?.source ?? ''}`)
          }
        />
        <View marginX={16}>
          <Text>{last}</Text>
        </View>
      </Sample>
      <Sample name="WidgetQuickCount: without quick counts, in a colour of its own" isWide>
        <WidgetQuickCount
          data={{ ...data, quickCount: [] }}
          banner={banner}
          backgroundColor="#1c3d5a"
          onClick={() => setLast('')}
        />
      </Sample>
    </>
  )
}
