import { Accordion, Alert, Space, Text } from '@/uikit'

const variants = ['info', 'warn', 'danger', 'success', 'other'] as const

export default function FirstAlert() {
  return (
    <Space direction="vertical" size={12}>
      {variants.map(variant => (
        <Alert key={variant} variant={variant}>
          Perubahan profil sudah disimpan.
        </Alert>
      ))}
      <Alert variant="info" hideCloseIcon onClick={() => {}} animation="fadeIn" textAlign="center">
        12 cerita baru, ketuk untuk melihat
      </Alert>
      <Alert variant="danger" closeTimer={2000} animation="slideInUp">
        Hilang setelah dua detik
      </Alert>
      <Accordion title={<Text fontWeight="bold">Daftar isi</Text>} label="5 bagian" defaultState>
        <Text>Bagian pertama sampai kelima.</Text>
      </Accordion>
      <Accordion title={<Text>Tertutup</Text>} noPadding>
        <Text>Isi yang baru terlihat setelah dibuka.</Text>
      </Accordion>
    </Space>
  )
}
