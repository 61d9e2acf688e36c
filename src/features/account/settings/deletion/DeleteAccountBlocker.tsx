import { ScrollView } from 'react-native'
import { useStackNavigation } from '@/navigation/routes'
import { ArtworkStateView, Button, Separator, Space, Text, View } from '@/uikit'
import { DeletionInformation } from './DeletionInformation'

/** The server doesn't say why the account can't be deleted, so all possible reasons are listed. */
const conditions = [
  'Akun kamu sebagai penulis internal lorvanta.',
  'Akun kamu sebagai penulis eksternal yang sedang menjalin kerjasama dengan lorvanta.',
  'Akun kamu belum memiliki email, silakan tambahkan email terlebih dahulu untuk mempermudah proses hapus akun',
  'Akun kamu sebagai penulis konten lorvantaPLUS.',
]

export function DeleteAccountBlocker() {
  const navigation = useStackNavigation()
  return (
    <ScrollView style={{ flex: 1 }} contentContainerStyle={{ paddingVertical: 16 }}>
      <ArtworkStateView type="error-page" title="Silakan Periksa Akun Kamu" description=" " />
      <Space direction="vertical" size={16} paddingX={16} paddingBottom={16}>
        <Text>
          Kamu tidak dapat menghapus akun, silakan periksa akun kamu apakah ada keterikatan dengan
          informasi di bawah:
        </Text>
        <Space direction="vertical" size={4} paddingLeft={10}>
          {conditions.map(condition => (
            <View key={condition} flexDirection="row">
              <Text family="serif">{'•\u00a0'}</Text>
              <View flex={1}>
                <Text>{condition}</Text>
              </View>
            </View>
          ))}
        </Space>
        <DeletionInformation />
      </Space>
      <Separator />
      <View paddingX={16} paddingTop={16}>
        <Button variant="primary" block onClick={() => navigation.goBack()}>
          Mengerti
        </Button>
      </View>
    </ScrollView>
  )
}
