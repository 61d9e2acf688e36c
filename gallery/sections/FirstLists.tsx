/*
 * Shows headings, list containers, list rows and a carousel with fixed Indonesian texts. The same
 * few titles fill both ListCompartment samples and the carousel, so differences between those come
 * from their props and the wrapping around each title, not from the content. Nothing here holds
 * state or handles a press, so the Switch is given a constant checked value.
 */
import {
  CarouselWrapper,
  Heading,
  Icon,
  ListCompartment,
  ListItem,
  Switch,
  Text,
  UnderlinedHeading,
  View,
} from '@/uikit'
import { Sample } from '../Sample'

/**
 * Each title also serves as the React key of its element, so a duplicate here would give two
 * siblings the same key.
 */
const titles = ['Harga beras turun di Jawa Timur', 'Timnas menang tipis', 'Resep soto Lamongan']

/**
 * The texts are chosen for their length as well as their props: the second Heading has 46
 * characters against 8 in the first, and the ListItem with nowrap has a title too long for one
 * row. The placeholder variants still receive text although they stand for content that is
 * loading. Options such as 'SHOW INDEX' are passed as members of a Set, so several can be combined
 * without regard to order, as the boxed list does with two.
 */
export default function FirstLists() {
  return (
    <>
      <Sample name="Heading: sizes, with a link, a description, while loading">
        <Heading
          variant="red"
          rightElement={<Text colorScheme="accent">Semua</Text>}
          to="/trending"
        >
          Trending
        </Heading>
        <Heading size="small" description="Dipilih oleh redaksi setiap pagi">
          Judul yang lebih panjang dari tiga puluh huruf
        </Heading>
        <Heading size="large" hexColor="#3d195b" placeholder>
          Sedang memuat
        </Heading>
      </Sample>
      <Sample name="UnderlinedHeading">
        <UnderlinedHeading>Profil Penulis</UnderlinedHeading>
      </Sample>
      <Sample name="ListCompartment: numbered">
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
      </Sample>
      <Sample name="ListCompartment: as a box">
        <ListCompartment disableScroll configs={new Set(['SET AS A BOX', 'SHOW CHILD PADDING Y'])}>
          {titles.map(title => (
            <View key={title} paddingX={12}>
              <Text>{title}</Text>
            </View>
          ))}
        </ListCompartment>
      </Sample>
      <Sample name="ListItem" isWide>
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
        <ListItem placeholder data={{ title: 'Sedang memuat', subTitle: 'Sedang memuat' }} />
      </Sample>
      <Sample name="CarouselWrapper" isWide>
        <CarouselWrapper header={<Text fontWeight="bold">Video</Text>} itemWidth={140}>
          {titles.map(title => (
            <View key={title} height={80} padding={8} backgroundColorScheme="secondary">
              <Text size="small">{title}</Text>
            </View>
          ))}
        </CarouselWrapper>
      </Sample>
    </>
  )
}
