import {
  Button,
  HeroMediaCard,
  ImageCoverMedia,
  ImageMediaCard,
  MediaCard,
  Separator,
  View,
} from '@/uikit2'
import { picture } from '../pictures'

const author = {
  name: 'Kabar Kota',
  imageUrl: picture('lambang-kabarkota'),
  isVerified: true,
  to: '/kabar-kota',
}
const date = new Date(Date.now() - 3 * 3600 * 1000)
const title = 'Pasar Terapung Lok Baintan Kembali Ramai Setelah Dermaga Baru Dibuka'
const summary =
  '- Dermaga baru selesai tiga bulan lebih cepat\n- Pedagang naik dua kali lipat\n- Perahu wisata kini berangkat setiap jam'
const caption = {
  type: 'raw',
  content: 'Sejak subuh perahu pedagang sudah berjajar di tepi sungai, membawa sayur dan buah.',
}

export default function SecondMediaCards() {
  return (
    <View style={{ marginHorizontal: -16 }}>
      <MediaCard
        author={author}
        to="/kabar-kota/pasar-terapung"
        content={{ type: 'title-caption', title, caption, date }}
        media={{
          component: <ImageCoverMedia media={{ imageUrl: picture('pasar-1'), ratio: [16, 9] }} />,
          placement: 'bottom',
        }}
        footer={<Footer />}
      />
      <Separator size="small" />
      <MediaCard
        author={{ ...author, description: 'Konten ini diproduksi oleh mitra' }}
        badges={new Set(['ugc', 'current-read'])}
        content={{ type: 'title', title, date }}
        media={{
          component: <ImageCoverMedia media={{ imageUrl: picture('sawah-1'), ratio: [1, 1] }} />,
          placement: 'top',
        }}
      />
      <Separator size="small" />
      <ImageMediaCard
        author={author}
        to="/kabar-kota/pasar-terapung"
        content={{
          type: 'title-caption',
          title,
          caption: { type: 'summary-markdown', summary },
          date,
        }}
        media={{ imageUrl: picture('pantai-1'), ratio: [5, 7] }}
        footer={<Footer />}
      />
      <Separator size="small" />
      <HeroMediaCard
        author={author}
        badges={new Set(['disturbing-image'])}
        content={{ type: 'title-caption', title, caption, date }}
        media={{ imageUrl: picture('gunung-1'), size: 'small' }}
      />
      <Separator size="small" />
      <HeroMediaCard
        author={author}
        content={{ type: 'title-caption', title, caption, date }}
        media={{ imageUrl: picture('kotamalam-1'), size: 'large', isVideoCover: true }}
        appearance={{ footerPlacement: 'right' }}
        footer={
          <View flexGap={12}>
            <Button rounded variant="glass" icon={{ name: 'heart' }} />
            <Button rounded variant="glass" icon={{ name: 'send' }} />
          </View>
        }
      />
    </View>
  )
}

function Footer() {
  return (
    <View flexDirection="row" flexGap={8}>
      <Button size="small" variant="transparent" leftIcon={{ name: 'heart' }}>
        12
      </Button>
      <Button size="small" variant="transparent" leftIcon={{ name: 'message-circle' }}>
        3
      </Button>
    </View>
  )
}
