/*
 * Shows the second kit's form controls and its table, in working, disabled, error and placeholder
 * states. Some controls are tied to three pieces of state, so they can be tried out, and the rest
 * are fixed or keep their own value. The table is fed with `Map` rows and a made-up page count.
 */
import { useState } from 'react'
import {
  BottomSheetProvider,
  Checkbox,
  FormInput,
  FormInputSelect,
  FormPassword,
  Radio,
  Switch,
  Table,
  Tags,
  View,
} from '@/uikit2'

/**
 * Label and value are the same text. The select starts with `options[0]`, the very object in the
 * list, so it matches by reference as well as by value.
 */
const options = ['Terbaru', 'Terlama', 'Terpopuler'].map(label => ({ label, value: label }))
/**
 * Each row becomes a `Map` with the keys `id` and `people`, which the columns read with `get`. A
 * misspelt key there gives `undefined` instead of a type error.
 */
const cities = [
  { id: 'Bandung', people: 2.5 },
  { id: 'Medan', people: 2.4 },
  { id: 'Surabaya', people: 2.9 },
].map(city => new Map(Object.entries(city)))

export default function SecondForms() {
  const [text, setText] = useState('')
  const [option, setOption] = useState(options[0])
  // Shared by the first checkbox, the first switch and the first radio, which therefore change
  // together. The radio can only set it to `true`; turning it off takes the checkbox or the
  // switch.
  const [on, setOn] = useState(true)
  // `currentPage` and `totalData` are fixed and not counted from the three rows, so the pager can
  // be seen in the middle of a long list.
  return (
    <BottomSheetProvider>
      <View flexGap={20}>
        <FormInput
          label="Nama"
          required
          helperText="Seperti di kartu identitas"
          borderRadius={6}
          addOnLeft={{ content: 'user' }}
          inputProps={{ value: text, onChangeText: setText, placeholder: 'Tulis nama' }}
          maximumCharacter={30}
        />
        <FormInput
          type="textarea"
          error="Alasan wajib diisi"
          maximumCharacter={250}
          inputProps={{ placeholder: 'Tulis alasanmu' }}
        />
        <FormPassword label="Kata sandi" inputProps={{ defaultValue: 'rahasia' }} />
        <FormInput inputProps={{ value: 'Tidak bisa diubah', disabled: true }} />
        <FormInputSelect label="Urutkan" options={options} value={option} onChange={setOption} />
        <View flexDirection="row" flexGap={16} flexAlignItems="center">
          <Checkbox checked={on} onClick={setOn} />
          <Checkbox checked disabled />
          <Checkbox />
          <Switch checked={on} onChange={setOn} />
          <Switch disabled />
        </View>
        <Radio checked={on} onChange={() => setOn(true)}>
          Setuju
        </Radio>
        <Radio disabled>Tidak bisa dipilih</Radio>
        <Radio error>Belum dipilih</Radio>
        <View flexDirection="row" flexWrap="wrap" flexGap={8}>
          <Tags title="Semua" variant="primary" buttonConfig={{ onClick: () => {} }} />
          <Tags title="Bola" variant="secondary" buttonConfig={{ onClick: () => {} }} />
          <Tags title="Pemilu" iconRight="chevron-right" buttonConfig={{ to: '/topic/pemilu' }} />
          <Tags title="" placeholder variant="secondary" />
        </View>
        <Table
          data={cities}
          pagination="advance"
          config={{
            background: 'zebra',
            currentPage: 6,
            totalData: 250,
            tableConfig: new Set(['SHOW INDEX']),
            column: [
              { header: 'Kota', renderCell: city => String(city.get('id')) },
              {
                header: 'Juta jiwa',
                cellAlign: 'right',
                // The rows mix text and numbers, so `get` is typed as either; `Number` settles it
                // for this column, as `String` does for the city.
                renderCell: city => Number(city.get('people')),
              },
            ],
          }}
        />
      </View>
    </BottomSheetProvider>
  )
}
