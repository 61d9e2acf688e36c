/*
 * Shows alerts in five variants, then one that takes a press and one with a timer, and finally an
 * accordion with `defaultState` beside one without. The component keeps no state and passes fixed
 * props.
 */
import { Accordion, Alert, Text } from '@/uikit'
import { Sample } from '../Sample'

/**
 * `as const` keeps the literal types, so that an entry can be passed as `variant`; otherwise the
 * array would widen to strings.
 */
const variants = ['info', 'warn', 'danger', 'success', 'other'] as const

export default function FirstAlert() {
  // `closeTimer` counts in milliseconds: its 2000 are the two seconds in the sample's name.
  return (
    <>
      <Sample name="Alert: variants">
        {variants.map(variant => (
          <Alert key={variant} variant={variant}>
            Perubahan profil sudah disimpan.
          </Alert>
        ))}
      </Sample>
      <Sample name="Alert: pressed as a whole, and gone after two seconds">
        <Alert
          variant="info"
          hideCloseIcon
          onClick={() => {}}
          animation="fadeIn"
          textAlign="center"
        >
          12 cerita baru, ketuk untuk melihat
        </Alert>
        <Alert variant="danger" closeTimer={2000} animation="slideInUp">
          Hilang setelah dua detik
        </Alert>
      </Sample>
      <Sample name="Accordion">
        <Accordion title={<Text fontWeight="bold">Daftar isi</Text>} label="5 bagian" defaultState>
          <Text>Bagian pertama sampai kelima.</Text>
        </Accordion>
        <Accordion title={<Text>Tertutup</Text>}>
          <Text>Isi yang baru terlihat setelah dibuka.</Text>
        </Accordion>
      </Sample>
    </>
  )
}
