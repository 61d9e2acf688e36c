import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '@/shell/texts'
import { Avatar, Icon, Text, Thumbnail, Tooltip, useUikit, View } from '@/uikit'
import { PictureButton } from './PictureButton'
import type { PictureKind, ProfileForm } from './profileForm'

interface Props extends Pick<ComponentProps<typeof PictureButton>, 'onImageChoose'> {
  form: ProfileForm
  errors: Partial<Record<PictureKind, string>>
  uploads: Partial<Record<PictureKind, boolean>>
  /** The cover's tooltip is hidden after a scroll: it doesn't move with the form, and would cover its fields. */
  isAtTop: boolean
}

/** The cover and the avatar, each with a button to replace it. */
export function ProfilePictures({ form, errors, uploads, isAtTop, onImageChoose }: Props) {
  const { toCDN } = useUikit()
  return (
    <>
      <View>
        <Thumbnail variant="wider" src={toCDN(form.coverPicture, 'good', 480, [2, 1])} />
        <View
          flexDirection="row"
          flexAlignItems="center"
          flexJustifyContent="center"
          style={StyleSheet.absoluteFill}
        >
          <View>
            <Tooltip
              visible={isAtTop && Boolean(errors.coverPicture)}
              title={errors.coverPicture}
              position="bottom"
              backgroundColor="red"
              titleColor="white"
            >
              <PictureButton
                kind="coverPicture"
                isBusy={uploads.coverPicture}
                onImageChoose={onImageChoose}
              />
            </Tooltip>
          </View>
        </View>
      </View>
      <View flexAlignItems="center" marginTop={-40} paddingX={12} pointerEvents="box-none">
        <Avatar size="extra-big" src={form.profilePicture} name={form.name} />
        <View marginTop={16} marginBottom={8}>
          <PictureButton
            kind="profilePicture"
            isBusy={uploads.profilePicture}
            onImageChoose={onImageChoose}
          />
        </View>
        <Text size="small" colorScheme="secondary">
          {t('common:upload-image-size-info', {
            limit: '2MB',
            defaultValue: 'Image upload max {{limit}}',
          })}
        </Text>
        {errors.profilePicture ? (
          <View flexDirection="row" flexAlignItems="center" style={{ gap: 4 }}>
            <Icon name="info" size="x-small" tintColor="red" />
            <Text size="small" color="red" style={{ flexShrink: 1 }}>
              {errors.profilePicture}
            </Text>
          </View>
        ) : null}
      </View>
    </>
  )
}
