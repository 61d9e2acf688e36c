import type { ReactNode } from 'react'
import { Image } from '../../core/primitives/Image'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { type Length, View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'

interface Props {
  data?: { title?: string; description?: string; image?: string }
  /** The path that the picture, the title and the description open. */
  path?: string
  /** Called with the pressed part: "IMAGE", "TITLE" or "DESCRIPTION". */
  handler?: (part: string) => void
  /** "PLACEHOLDER" shows a skeleton, "DISABLED" disables the links. */
  config?: ReadonlySet<string>
  width?: Length
}

/** A collection inside a story. */
export function CollectionSubscribeCard({ data = {}, path, handler, config, width }: Props) {
  const { toCDN } = useUikit()
  const { component } = useTheme().common
  const placeholder = Boolean(config?.has('PLACEHOLDER'))
  const part = (name: string, content: ReactNode, label?: string) => (
    <LabelLink
      to={path}
      label={label}
      disabled={config?.has('DISABLED')}
      onClick={() => handler?.(name)}
    >
      {content}
    </LabelLink>
  )
  return (
    <View
      flex={1}
      width={width}
      flexDirection="row"
      bordered
      backgroundColor={component.background}
      paddingX={20}
      paddingY={16}
    >
      {part(
        'IMAGE',
        <Image
          background={
            placeholder ? undefined : toCDN(data.image ?? 'placeholder.jpg', 'best', 480, [5, 7])
          }
          width={100}
          height={140}
          rounded
          backgroundColor={component.placeholder}
        />,
        data.title,
      )}
      <View flex={1} flexDirection="column" marginLeft={16}>
        {part(
          'TITLE',
          <Text fontWeight="bold" numberOfLines={2} placeholder={placeholder}>
            {placeholder ? filler : data.title}
          </Text>,
        )}
        {part(
          'DESCRIPTION',
          <Text size="small" numberOfLines={3} placeholder={placeholder}>
            {placeholder ? filler : data.description}
          </Text>,
        )}
      </View>
    </View>
  )
}

const filler = 'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor'
