import { RouteActions, useStackNavigation } from '@/navigation/routes'
import { settings } from '@/settings'
import { t } from '@/shell/texts'
import { Text, View } from '@/uikit'

type TextPart = [key: string, text: string, path?: string]

const rules: TextPart[][] = [
  [
    ['rules-in', 'Aturan dalam '],
    ['community-guide', 'Panduan Komunitas lorvanta; ', '/panduan-komunitas'],
    [
      'terms-and-privacy',
      'Ketentuan dan Kebijakan Privasi lorvanta; ',
      '/ketentuan-dan-kebijakan-privasi',
    ],
    ['cyber-media-guidelines', 'Pedoman Media Siber; ', '/pedoman-media-siber'],
    ['and-for-press-companies', 'dan bagi perusahaan pers '],
    ['journalistic-code-of-ethics', 'berlaku juga Kode Etik Jurnalistik.'],
  ],
  [
    [
      'you-must-use-real-identity',
      'Anda harus menggunakan identitas asli Anda, dan dilarang menggunakan identitas orang lain tanpa adanya persetujuan terlebih dahulu.',
    ],
  ],
  [
    [
      'you-are-prohibited',
      'Anda dilarang melakukan plagiarisme dan pelanggaran hak cipta. Pastikan konten Anda tidak melanggar hak orang lain.',
    ],
  ],
  [
    [
      'have-the-right',
      'lorvanta memiliki hak untuk menggunakan, mempublikasikan, mendistribusikan, modifikasi, menerjemahkan, hingga menghapus konten Anda.',
    ],
  ],
  [
    [
      'you-are-responsible',
      'Anda bertanggung jawab terhadap konten yang Anda publikasikan di lorvanta.',
    ],
  ],
]

export function AgreementRules() {
  const navigation = useStackNavigation()
  const open = (path: string) => {
    const query = `url=${settings.COMPANY_SITE_URL}${path}`
    navigation.dispatch(RouteActions.push('ExternalBrowser', { query }))
  }
  return rules.map((parts, index) => (
    <View key={parts[0][0]} flexDirection="row">
      <View width={24}>
        <Text>{`${index + 1}.`}</Text>
      </View>
      <View flex={1}>
        <Text>
          {parts.map(([key, text, path]) => (
            <Text
              key={key}
              {...(path && { color: 'blue', accessibilityRole: 'link', onPress: () => open(path) })}
            >
              {t(`editor:agreement-desc.${key}`, text)}
            </Text>
          ))}
        </Text>
      </View>
    </View>
  ))
}
