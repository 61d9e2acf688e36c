import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { t } from '@/shell/texts'
import { DateTimePicker, FieldLabel, Radio, Text, View } from '@/uikit'
import { formatDay, toPickedDay } from './profileForm'

interface Props {
  value: string
  onChange: (value: string) => void
}

const privacyNote = t('profile:form.private-data.desc-unlisted', 'Tidak ditampilkan di profil kamu')

const genders = [
  ['MALE', t('common:male', 'Laki-laki')],
  ['FEMALE', t('common:female', 'Perempuan')],
]

export const GenderField = ({ value, onChange }: Props) => (
  <View>
    <FieldLabel label={t('profile:gender', 'Jenis Kelamin')} helperText={privacyNote} />
    <View flexDirection="row" flexWrap="wrap" style={{ columnGap: 24 }}>
      {genders.map(([gender, label]) => (
        <TouchableOpacity key={gender} style={choice} onPress={() => onChange(gender)}>
          <Radio selected={gender === value} qaTag={label} />
          <Text>{label}</Text>
        </TouchableOpacity>
      ))}
    </View>
  </View>
)

const choice = { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 } as const

export function BirthDateField({ value, onChange }: Props) {
  const [{ earliest, latest }] = useState(() => ({ earliest: yearsAgo(80), latest: yearsAgo(10) }))
  return (
    <DateTimePicker
      mode="date"
      label={t('profile:date-of-birth', 'Tanggal Lahir')}
      helperText={privacyNote}
      // At noon in UTC it is the same day in Jakarta and on nearly every phone.
      value={value ? new Date(`${value}T12:00:00Z`) : latest}
      minDate={earliest}
      maxDate={latest}
      placeholder={value ? undefined : `contoh: ${formatDay(latest)}`}
      onChange={date => onChange(toPickedDay(date))}
    />
  )
}

function yearsAgo(years: number) {
  const date = new Date()
  date.setFullYear(date.getFullYear() - years)
  return date
}
