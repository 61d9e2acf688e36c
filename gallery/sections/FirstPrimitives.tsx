/*
 * Shows the basic building blocks: text, boxes, pictures, spacing, separators and portals. The
 * text sizes are read from the kit's own map, so a new size appears here by itself, while the
 * other looks are written out. The one piece of state belongs to the portal sample, where it
 * mounts and unmounts the sending side to show that the receiving side follows.
 */
import { useState } from 'react'
import {
  BlackPortal,
  Button,
  Image,
  LabelLink,
  PortalProvider,
  Separator,
  Space,
  Text,
  TextBox,
  View,
  WhitePortal,
} from '@/uikit'
import { fontSizeMap, type TextSize } from '@/uikit/core/primitives/textStyleMaps'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * The cast is needed because Object.keys returns string[], while the size prop takes only the
 * names in the map.
 */
const textSizes = Object.keys(fontSizeMap) as TextSize[]
/**
 * The const assertion keeps the literal types; without it each value would widen to string and no
 * longer suit objectFit.
 */
const fits = ['contain', 'cover', 'fill'] as const

export default function FirstPrimitives() {
  // Starts as true, so the text is in the portal before the button is pressed.
  const [isSent, setSent] = useState(true)
  // The pictures share one source and one 80 by 80 frame, so that only the fit, or the blur of the
  // last one, makes them differ. In the portal sample both ends must be under the same
  // PortalProvider and use the same name, 'sample'. The minimum height keeps the receiving box
  // open when nothing is sent, so the button below it does not jump as much.
  return (
    <>
      <Sample name="Text: sizes">
        {textSizes.map(size => (
          <Text key={size} size={size}>
            {size}
          </Text>
        ))}
      </Sample>
      <Sample name="Text: looks">
        <Text family="serif" fontWeight="bold" textTransform="capitalize">
          huruf berkait tebal
        </Text>
        <Text fontWeight="medium" italic underline color="blue">
          Sedang miring bergaris
        </Text>
        <Text lineThrough colorScheme="secondary">
          Rp250.000
        </Text>
        <Text placeholder>Teks yang sedang dimuat di sini</Text>
      </Sample>
      <Sample name="TextBox: two lines">
        <TextBox clamp={2}>
          <Text>
            Teks yang panjang berhenti setelah dua baris dan ditutup dengan tanda elipsis, berapa
            pun panjangnya, supaya kartu di sebelahnya tetap sejajar dan mudah dibaca.
          </Text>
        </TextBox>
      </Sample>
      <Sample name="LabelLink">
        <LabelLink to="/register" text>
          Daftar sekarang
        </LabelLink>
      </Sample>
      <Sample name="View">
        <View bordered padding={[8, 16]}>
          <Text colorScheme="secondary">Kotak berbingkai</Text>
        </View>
        <View backgroundColorScheme="highlighted" borderRadius={12} padding={12}>
          <Text>Latar sorotan</Text>
        </View>
      </Sample>
      <Sample name="Image: contain, cover, fill, blurred">
        <Space direction="horizontal" size="small">
          {fits.map(fit => (
            <Image
              key={fit}
              background={picture('kota-d')}
              width={80}
              height={80}
              objectFit={fit}
              rounded
              backgroundColor="gray30"
            />
          ))}
          <Image background={picture('kota-d')} width={80} height={80} blur={6} rounded />
        </Space>
      </Sample>
      <Sample name="Space and Separator">
        <Space direction="vertical" size="small">
          <Text>Di atas garis</Text>
          <Separator />
          <Text>Di antaranya</Text>
          <Separator color="cyan" width={3} />
        </Space>
      </Sample>
      <Sample name="WhitePortal renders the children of BlackPortal">
        <PortalProvider>
          <View bordered padding={12} minHeight={48}>
            <WhitePortal name="sample" />
          </View>
          {isSent && (
            <BlackPortal name="sample">
              <Text>Dikirim dari bawah</Text>
            </BlackPortal>
          )}
        </PortalProvider>
        <Button size="small" onClick={() => setSent(!isSent)}>
          {isSent ? 'Tarik kembali' : 'Kirim'}
        </Button>
      </Sample>
    </>
  )
}
