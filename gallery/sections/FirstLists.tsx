import {
  CarouselWrapper,
  Heading,
  Icon,
  ListCompartment,
  ListItem,
  Space,
  Switch,
  Text,
  UnderlinedHeading,
  View,
} from '@/uikit'

const titles = ['Harga beras turun di Jawa Timur', 'Timnas menang tipis', 'Resep soto Lamongan']

export default function FirstLists() {
  return (
    <Space direction="vertical" size={16}>
      <Heading variant="red" rightElement={<Text colorScheme="accent">Semua</Text>} to="/trending">
        Trending
      </Heading>
      <Heading size="small" description="Dipilih oleh redaksi setiap pagi">
        Judul yang lebih panjang dari tiga puluh huruf
      </Heading>
      <Heading size="large" hexColor="#3d195b" placeholder>
        Sedang memuat
      </Heading>
      <UnderlinedHeading>Profil Penulis</UnderlinedHeading>
      <ListCompartment
        disableScroll
        configs={new Set(['SHOW INDEX'])}
        header={<Text fontWeight="bold">Terpopuler</Text>}
        footer={<Text colorScheme="accent">Lihat lainnya</Text>}
      >
        {titles.map(title => (
          <Text key={title}>{title}</Text>
        ))}
      </ListCompartment>
      <ListCompartment disableScroll configs={new Set(['SET AS A BOX', 'SHOW CHILD PADDING Y'])}>
        {titles.map(title => (
          <Text key={title}>{title}</Text>
        ))}
      </ListCompartment>
      <View>
        <ListItem
          data={{ title: 'Notifikasi', subTitle: 'Berita utama dan balasan komentar' }}
          leftAddon={<Icon name="notification" tintColor="primary" />}
          rightAddon={<Switch checked />}
        />
        <ListItem
          nowrap
          data={{ title: 'Judul baris yang sangat panjang sehingga tidak muat dalam satu baris' }}
          rightAddon={<Icon name="chevron-next" tintColor="primary" />}
        />
      </View>
      <CarouselWrapper header={<Text fontWeight="bold">Video</Text>} itemWidth={140}>
        {titles.map(title => (
          <View key={title} height={80} padding={8} backgroundColorScheme="secondary">
            <Text size="small">{title}</Text>
          </View>
        ))}
      </CarouselWrapper>
    </Space>
  )
}
