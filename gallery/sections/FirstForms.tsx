/*
 * Shows the form controls in their usual, disabled and faulty states. Those that can be changed
 * are controlled: the state goes in as a value, the change handler writes it back, and the last
 * sample prints the result. The birthday is the one state value that isn't printed there; it is
 * passed to both pickers instead.
 */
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
import { Sample } from '../Sample'

/**
 * The first option has the empty value with which `order` starts, so it is the one that matches
 * until something is chosen.
 */
const orders = [
  { label: 'Silakan pilih', value: '' },
  { label: 'Terbaru', value: 'newest' },
  { label: 'Terpopuler', value: 'popular' },
]

export default function FirstForms() {
  const [name, setName] = useState('Sari')
  const [order, setOrder] = useState('')
  // At 05:00 UTC it is the 17th in each time zone from UTC-5 eastwards, so the local date there is
  // the intended one. Both pickers show this value, but only the first can change it.
  const [birthday, setBirthday] = useState(new Date('1995-08-17T05:00:00Z'))
  // One value for both radios: each compares it with its own, so choosing one deselects the other.
  const [gender, setGender] = useState('female')
  // The checkbox handler negates this value itself, whereas the switch passes the new value
  // straight to `setNotified`.
  const [agreed, setAgreed] = useState(true)
  const [notified, setNotified] = useState(true)
  // In the last sample, `join` writes booleans as words and an empty order as nothing, so the page
  // starts with "Sari ·  · female · true · true".
  return (
    <>
      <Sample name="FormInput: required, with a counter">
        <FormInput
          label="Nama"
          required
          helperText="Seperti di kartu identitas"
          maximumCharacter={50}
          qaTag="input-name"
          inputProps={{ value: name, onChange: setName }}
        />
      </Sample>
      <Sample name="FormInput: password with an error">
        <FormInput label="Kata sandi" type="password" errorText="Kata sandi terlalu pendek" />
      </Sample>
      <Sample name="FormInput: small, with add-ons">
        <FormInput size="small" addOnLeft="search" placeholder="Cari topik" addOnRight="km" />
      </Sample>
      <Sample name="FormInput: area">
        <FormInput label="Biografi" type="textarea" placeholder="Ceritakan tentang dirimu" />
      </Sample>
      <Sample name="FormInput: disabled">
        <FormInput label="Surel" inputProps={{ disabled: true, value: 'sari@contoh.id' }} />
      </Sample>
      <Sample name="FormInputSelect">
        <FormInputSelect label="Urutan" options={orders} value={order} onChange={setOrder} />
        <FormInputSelect label="Tidak tersedia" options={orders} disabled />
      </Sample>
      <Sample name="DateTimePicker">
        <DateTimePicker label="Tanggal lahir" value={birthday} onChange={setBirthday} />
        <DateTimePicker label="Jam" mode="time" value={birthday} errorText="Jam belum tepat" />
      </Sample>
      <Sample name="Radio: two to choose from, disabled, wrong">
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
        </Space>
      </Sample>
      <Sample name="Checkbox: to be pressed, disabled">
        <Space direction="horizontal" size="regular" flexAlignItems="center">
          <Checkbox checked={agreed} onClick={() => setAgreed(!agreed)} />
          <Checkbox checked disabled />
          <Checkbox disabled />
        </Space>
      </Sample>
      <Sample name="Switch: to be pressed, disabled">
        <Space direction="horizontal" size="regular" flexAlignItems="center">
          <Switch qaTag="switch-notified" checked={notified} onValueChange={setNotified} />
          <Switch checked disabled />
        </Space>
      </Sample>
      <Sample name="What has been entered">
        <Text>{[name, order, gender, agreed, notified].join(' · ')}</Text>
      </Sample>
    </>
  )
}
