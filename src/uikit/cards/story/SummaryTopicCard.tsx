import { memo } from 'react'
import { Button } from '../../controls/buttons/Button'
import { Icon } from '../../core/primitives/Icon'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'

export const SummaryTopicCardVariant = { REGULAR: 'regular', MINI: 'mini' } as const

interface Props {
  variant: (typeof SummaryTopicCardVariant)[keyof typeof SummaryTopicCardVariant]
  title?: string
  /** The formatted date. */
  createdDate: string
  description: string
  /** The path that the button of a mini card opens. */
  to?: string
  onClick?: () => void
}

/** The AI summary of a topic. A mini card shows only its first lines. */
export const SummaryTopicCard = memo(function SummaryTopicCard(props: Props) {
  const { title, createdDate, description, to, onClick } = props
  const { summary, scheme } = useTheme()
  const isMini = props.variant === 'mini'
  const palette = summary.card[isMini ? 'mini' : 'regular']
  const text = (
    <Text
      size="small"
      family="serif"
      qaTag="summary-text-content"
      numberOfLines={isMini ? 3 : undefined}
      ellipsizeMode="tail"
    >
      {description}
    </Text>
  )
  return (
    <View
      qaTag="summary-section-container"
      width="100%"
      flexDirection="column"
      padding={isMini ? [20, 16] : [24, 20, 20]}
      borderRadius={isMini ? 20 : 16}
      backgroundColor={palette.backgroundColor}
    >
      <View
        flexDirection="row"
        flexAlignItems="center"
        flexJustifyContent="center"
        paddingBottom={12}
      >
        <View
          borderRadius={50}
          backgroundColor={isMini ? undefined : scheme.backgroundPrimary}
          flexAlignItems="center"
          flexJustifyContent="center"
        >
          <View margin={4}>
            <Icon name="ai-line" size="small" tintColor={palette.icon} />
          </View>
        </View>
        <View flex={1} marginLeft={8}>
          <Text
            qaTag="summary-section-header"
            fontWeight="bold"
            size={isMini ? 'small' : 'regular'}
            color={palette.title}
          >
            {title || (isMini ? 'Pahami Isu Ini Lebih Cepat' : 'Rangkuman Topik')}
          </Text>
        </View>
      </View>
      <View marginBottom={12}>
        <Text size="micro" color={palette.info} qaTag="summary-section-date">
          {`Dirangkum oleh AI dan ditinjau Tim Redaksi lorvanta pada ${createdDate}`}
        </Text>
      </View>
      {isMini ? (
        <>
          {text}
          <View marginTop={16}>
            <Button
              block
              variant="line"
              size="small"
              qaTag="summary-see-more-button"
              to={to}
              onClick={() => onClick?.()}
            >
              Lihat Selengkapnya
            </Button>
          </View>
        </>
      ) : (
        <View
          borderRadius={12}
          backgroundColor={scheme.backgroundPrimary}
          paddingX={20}
          paddingY={24}
        >
          {text}
        </View>
      )}
    </View>
  )
})
