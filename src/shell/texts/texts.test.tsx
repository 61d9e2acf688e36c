import { render } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Trans, t } from '.'

test.each([
  // The resources override the default text.
  [t('common:register', 'Daftar'), 'Register'],
  [t('validation:invalid-email', 'Format email salah'), 'Harus diisi dengan format email'],
  [t('profile:phone-number'), 'Nomor Handphone'],
  [t('publisher:empty-feed.content', 'Kosong'), 'Belum ada konten'],
  // Without a text in the resources the default is used.
  [t('common:simpan', 'Simpan'), 'Simpan'],
  [t('report-confirmation', 'Yakin?'), 'Yakin?'],
  [
    t('table:show-row-indexes', {
      firstIndex: 11,
      lastIndex: 20,
      totalRows: 35,
      defaultValue: '{{firstIndex}}-{{lastIndex}} dari {{totalRows}}',
    }),
    '11-20 dari 35',
  ],
  // Without a text in the resources and without a default, the screen would show the key. So the type check has to
  // reject the call.
  // @ts-expect-error
  [t('common:simpan'), 'simpan'],
  // @ts-expect-error
  [t('common:simpan', { count: 3 }), 'simpan'],
  // Plurals
  [t('common:number-of-months', { count: 1 }), '1 Month'],
  [t('common:number-of-months', { count: 3 }), '3 Months'],
  [t('common:total-followers', { count: 3 }), '3 Pengikut'],
  // A text that includes another one by `$t()`, and a value in which `$t()` and a tag stay as they are
  [
    t('story:trending-with-title', { title: 'Bola $t(common:yes) <0>' }),
    'Trending di Bola $t(common:yes) <0>',
  ],
])('the text %j is %j', (text, expected) => {
  expect(text).toBe(expected)
})

test('numbered tags are rendered as the given elements, and tags inside them as their children', () => {
  const screen = render(
    <Text>
      <Trans
        i18nKey="story:story-disclaimer"
        values={{ by: '<1>Ani' }}
        components={[
          <Text key="0" testID="plain" />,
          <Text key="1" testID="link">
            <Text testID="name" />
          </Text>,
        ]}
      />
    </Text>,
  )
  expect(screen.getByTestId('plain')).toHaveTextContent('Konten ini diproduksi oleh ')
  expect(screen.getByTestId('name')).toHaveTextContent('<1>Ani')
  expect(screen.getByTestId('link')).toHaveTextContent('<1>Ani')
})

test('an empty tag renders its element, and a tag without an element only its text', () => {
  const screen = render(
    <Text testID="all">
      <Trans i18nKey="common:footer-desc" components={[<Text key="0" />, <Text key="1">|</Text>]} />
    </Text>,
  )
  expect(screen.getByTestId('all')).toHaveTextContent(
    'Bagikan ide, informasi, momen dan cerita kamu melalui|lorvanta',
  )
})
