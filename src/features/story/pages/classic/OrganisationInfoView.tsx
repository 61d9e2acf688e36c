import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import type { Publisher } from '@/core/data/types'
import { useTranslation } from '@/shell/texts'
import { Heading, Separator, Text, useTheme, View } from '@/uikit'

export function OrganisationInfoView({ publisher }: { publisher: Publisher }) {
  const { t } = useTranslation()
  const { type } = useTheme()
  const { organisation } = publisher
  const board = organisation?.editorialCompositions
  return (
    <ScrollView
      indicatorStyle={type === 'dark' ? 'white' : 'black'}
      contentContainerStyle={{ padding: 20, gap: 16 }}
    >
      <SectionTitle>{t('common:publisher', 'Publisher')}</SectionTitle>
      <Field label="Nama Publisher">{publisher.name}</Field>
      <Field label="Email">{publisher.email || '-'}</Field>
      <SectionTitle>{t('common:organization', 'Organization')}</SectionTitle>
      <Field label="Nama Organisasi">{organisation?.name || '-'}</Field>
      <Field label="Nama Perusahaan">{organisation?.companyName || '-'}</Field>
      <Field label="Telepon">{organisation?.phone1 || '-'}</Field>
      <Field label="Alamat">{organisation?.address || '-'}</Field>
      <Field label="Pemimpin Redaksi">{organisation?.editorialInChief || '-'}</Field>
      <View style={{ gap: 12 }}>
        <Text fontWeight="bold">Susunan Redaksi</Text>
        {board ? (
          board.map(({ position, names }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the board's entries stay in place
            <View key={index}>
              <Text fontWeight="bold" colorScheme="secondary">
                {position}
              </Text>
              <Text>{names}</Text>
            </View>
          ))
        ) : (
          <Text>-</Text>
        )}
      </View>
    </ScrollView>
  )
}

const SectionTitle = ({ children }: { children: string }) => (
  <View>
    <Heading variant="red">{children}</Heading>
    <Separator />
  </View>
)

const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={{ gap: 4 }}>
    <Text fontWeight="bold">{label}</Text>
    <Text>{children}</Text>
  </View>
)
