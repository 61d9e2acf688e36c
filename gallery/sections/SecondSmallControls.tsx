import {
  Accordion,
  Alert,
  Badge,
  BaseButton,
  BlurView,
  FormLabel,
  Heading,
  ImageRestriction,
  LinearGradient,
  LoadMoreView,
  ProgressBar,
  Reaction,
  ReactionButton,
  ReactionProvider,
  Separator,
  Text,
  Thumbnail,
  View,
} from '@/uikit2'
import { picture } from '../pictures'

const colors = ['gray', 'red', 'blue', 'cyan', 'green', 'orange', 'yellow'] as const
const gradient = [
  { color: 'blue50', opacity: 100, position: 0 },
  { color: 'orange50', opacity: 60, position: 1 },
] as const
const reactions = {
  LIKE: { emoji: '👍', count: 128 },
  LOVE: { emoji: '😍', count: 12 },
  SAD: { emoji: '😢', count: 0 },
  ANGRY: { emoji: '😡', count: 3 },
}

export default function SecondSmallControls() {
  return (
    <ReactionProvider>
      <View flexGap={16}>
        {(['basic', 'light', 'outline'] as const).map(type => (
          <View key={type} flexDirection="row" flexWrap="wrap" flexGap={8}>
            {colors.map(color => (
              <Badge
                key={color}
                color={color}
                type={type}
                size={type === 'light' ? 'small' : 'regular'}
                iconLeft={type === 'basic' ? 'radio' : undefined}
              >
                {color}
              </Badge>
            ))}
          </View>
        ))}
        {(['info', 'warn', 'danger', 'success', 'other'] as const).map(variant => (
          <Alert
            key={variant}
            variant={variant}
            leftIcon="info"
            actionButton={variant === 'other' ? { text: 'Urungkan' } : undefined}
          >
            Koneksi internetmu terputus
          </Alert>
        ))}
        <Heading size="large">Lihat rekomendasi konten lainnya</Heading>
        <Heading size="medium">Topik pilihan</Heading>
        <Heading size="small" showAccent={false}>
          Populer saat ini
        </Heading>
        <Separator size="small" />
        <Separator size="hairline" />
        <Accordion title="Syarat dan ketentuan" label="3 poin" defaultState>
          <Text>Isi yang terbuka sejak awal.</Text>
        </Accordion>
        <ImageRestriction shouldRestrict onConfirm={() => {}}>
          <Thumbnail src={picture('pasar-veil')} />
        </ImageRestriction>
        <LoadMoreView type="TIMELINE">Gempa Cianjur</LoadMoreView>
        <LoadMoreView type="NEXT" />
        <LoadMoreView type="LOADER" />
        <LoadMoreView type="END" />
        <ProgressBar progress={40} />
        <Reaction emoji="👍" size="display-small" />
        <ReactionButton reaction="LIKE" reactions={reactions} style={{ gap: 4 }}>
          <ReactionButton.Icon />
          <Text>128 reaksi</Text>
        </ReactionButton>
        <FormLabel label="Catatan" required helperText="Untuk redaksi" maximumCharacter={140}>
          <BaseButton>Tulis catatan</BaseButton>
        </FormLabel>
        <LinearGradient gradient={gradient} angle={135} style={{ padding: 16, gap: 8 }}>
          {['light', 'dark', 'solid'].map(type => (
            <BlurView key={type} blurType={type} style={{ height: 32 }} />
          ))}
        </LinearGradient>
      </View>
    </ReactionProvider>
  )
}
