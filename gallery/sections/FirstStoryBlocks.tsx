import {
  FAQ,
  HowTo,
  ImageRestriction,
  QnA,
  Recipe,
  Space,
  Spotlight,
  SummaryTopicCard,
  Thumbnail,
} from '@/uikit'
import { picture } from '../secondPictures'

const steps = [
  { name: 'Siapkan', description: 'Cuci beras sampai airnya bening.', image: picture('dapur-a') },
  { name: 'Masak', description: 'Kukus selama tiga puluh menit.', image: '' },
]
const summary = {
  createdDate: '2 Mar 2026 08:00 WIB',
  description:
    'Pemerintah daerah membuka kembali tiga ruas jalan setelah banjir surut. Warga mulai pulang, tetapi dua jembatan masih ditutup untuk diperiksa. Bantuan pangan berlanjut sampai akhir pekan.',
}

export default function FirstStoryBlocks() {
  return (
    <Space direction="vertical" size={16}>
      <SummaryTopicCard variant="regular" {...summary} />
      <SummaryTopicCard variant="mini" {...summary} to="/topic/banjir" />
      <Spotlight
        backgroundColor="#0A2D44"
        textColor="#ffffff"
        mainLogo={picture('logo-mitra')}
        description="Didukung oleh mitra kami"
        logos={[
          { label: 'Mitra Satu', url: 'https://mitra.test', imageURL: picture('logo-satu') },
          { label: 'Mitra Dua', imageURL: picture('logo-dua') },
        ]}
      />
      <QnA cover={picture('pasar-a')} title="Apa makanan kesukaanmu di pasar?" />
      <FAQ
        questions={[
          { question: 'Kapan pasar buka?', answer: 'Setiap hari pukul lima pagi.', expanded: true },
          { question: 'Di mana parkir?', answer: 'Di sebelah timur.' },
        ]}
      />
      <HowTo isSmallSize title="Menanak nasi" description="Dengan kukusan bambu." steps={steps} />
      <Recipe
        name="Nasi liwet"
        image={picture('dapur-b')}
        description="Untuk empat orang."
        ingredients={['500 g beras', '200 ml santan']}
        instructions={[
          { step: 2, instruction: 'Rendam beras.' },
          { step: 1, instruction: 'Masak bersama santan sampai matang dan airnya habis.' },
        ]}
      />
      <ImageRestriction shouldRestrict onConfirm={() => {}}>
        <Thumbnail variant="wide" src={picture('kota-d')} blur={20} rounded />
      </ImageRestriction>
    </Space>
  )
}
