import {
  BottomSheetProvider,
  MarkdownRenderer,
  Separator,
  SummaryCard,
  SummaryDetailCompartment,
  View,
} from '@/uikit2'
import { picture } from '../pictures'

const points =
  '- Dermaga baru selesai **tiga bulan** lebih cepat\n- Pedagang naik dua kali lipat dibanding tahun lalu menurut catatan dinas\n- Perahu wisata kini berangkat setiap jam'

const article = `# Judul besar
## Judul sedang
Paragraf dengan **tebal**, *miring* dan [tautan](https://example.org).

1. Satu
2. Dua
   - Anak butir

> Kutipan

![foto](${picture('kopi-1')})
`

export default function SecondSummaries() {
  return (
    <BottomSheetProvider>
      <View flexGap={24}>
        <SummaryCard title="Rangkuman artikel" type="markdown" content={points} />
        <SummaryCard
          title="Rangkuman breaking news"
          type="raw"
          content={points.replaceAll('- ', '')}
          configs={new Set(['CENTERED'])}
        />
        <Separator size="small" />
        <SummaryDetailCompartment
          title="Rangkuman artikel"
          type="markdown"
          content={points}
          summaryInfo="Dirangkum AI pada 5 Januari 2024"
          configs={new Set(['HAS VIDEO', 'HAS AUDIO', 'SHOW FEEDBACK REVIEW'])}
        />
        <Separator size="small" />
        <MarkdownRenderer value={article} fontFamily="serif" />
      </View>
    </BottomSheetProvider>
  )
}
