import { useState } from 'react'
import {
  Checkbox,
  DateTimePicker,
  FormInput,
  FormInputSelect,
  Radio,
  Space,
  Switch,
  Text,
} from '@/uikit'

const orders = [
  { label: 'Silakan pilih', value: '' },
  { label: 'Terbaru', value: 'newest' },
  { label: 'Terpopuler', value: 'popular' },
]

export default function FirstForms() {
  const [name, setName] = useState('Sari')
  const [order, setOrder] = useState('')
  const [birthday, setBirthday] = useState(new Date('1995-08-17T05:00:00Z'))
  const [gender, setGender] = useState('female')
  const [agreed, setAgreed] = useState(false)
  const [notified, setNotified] = useState(true)
  return (
    <Space direction="vertical" size={16}>
      <FormInput
        label="Nama"
        required
        helperText="Seperti di kartu identitas"
        maximumCharacter={50}
        qaTag="input-name"
        inputProps={{ value: name, onChange: setName }}
      />
      <FormInput label="Kata sandi" type="password" errorText="Kata sandi terlalu pendek" />
      <FormInput size="small" addOnLeft="search" placeholder="Cari topik" addOnRight="km" />
      <FormInput label="Biografi" type="textarea" placeholder="Ceritakan tentang dirimu" />
      <FormInput label="Surel" inputProps={{ disabled: true, value: 'sari@contoh.id' }} />
      <FormInputSelect label="Urutan" options={orders} value={order} onChange={setOrder} />
      <FormInputSelect label="Tidak tersedia" options={orders} disabled />
      <DateTimePicker label="Tanggal lahir" value={birthday} onChange={setBirthday} />
      <DateTimePicker label="Jam" mode="time" value={birthday} errorText="Jam belum tepat" />
      <Space direction="horizontal" size="regular" flexAlignItems="center">
        {['female', 'male'].map(value => (
          <Radio
            key={value}
            qaTag={value}
            selected={gender === value}
            onPress={() => setGender(value)}
          />
        ))}
        <Radio selected disabled />
        <Radio error />
        <Checkbox checked={agreed} onClick={() => setAgreed(!agreed)} />
        <Checkbox checked disabled />
        <Checkbox disabled />
      </Space>
      <Space direction="horizontal" size="regular" flexAlignItems="center">
        <Switch qaTag="switch-notified" checked={notified} onValueChange={setNotified} />
        <Switch checked disabled />
        <Text>{[name, order, gender, agreed, notified].join(' · ')}</Text>
      </Space>
    </Space>
  )
}
