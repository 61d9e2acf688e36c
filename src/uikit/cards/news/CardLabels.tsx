import { Badge } from '../../controls/badges/Badge'
import { Icon } from '../../core/primitives/Icon'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import type { NewsContentData } from './ContentDataBuilderV2'
import { getLabelText, labelColorMap, labelIcon } from './newsCardLabelMaps'

interface Props {
  content: NewsContentData
  qaTag?: string
}

/** Warnings and labels above a card's title. */
export function CardLabels({ content, qaTag }: Props) {
  const { configs, labels } = content
  const warnings = [
    configs.has('ADULT CONTENT') && '18+',
    configs.has('DISTURBING IMAGE') && 'DISTURBING IMAGE',
  ]
  const isEmpty = labels.size === 0 && !warnings.some(Boolean) && !configs.has('LIVE')
  if (isEmpty) return null
  return (
    <>
      {configs.has('LIVE') && (
        <View width={53} marginBottom={4}>
          <Badge size="small" backgroundColor="red" text="LIVE" icon="circle" iconPosition="left" />
        </View>
      )}
      <View flexDirection="row" flexWrap="wrap">
        {warnings.map(
          warning =>
            warning && (
              <View key={warning} marginRight={10}>
                <Text
                  size="micro"
                  fontWeight="bold"
                  color="red"
                  qaTag={qaTag && `${qaTag}-card-label`}
                >
                  {warning}
                </Text>
              </View>
            ),
        )}
        {[...labels].map(label => (
          <ContentLabel key={label} label={label} />
        ))}
      </View>
    </>
  )
}

function ContentLabel({ label }: { label: string }) {
  const text = getLabelText(label)
  const icon = labelIcon[label]
  const { neutralLabel } = useTheme().newsCard.text
  if (!text) return null
  const color = labelColorMap[label]
  return (
    <View flexDirection="row" flexAlignItems="center" marginRight={10}>
      {icon && (
        <View {...(label === 'PINNED' ? pinMargins : lockMargins)}>
          <Icon name={icon} size="x-small" tintColor={label === 'PINNED' ? undefined : 'red'} />
        </View>
      )}
      <Text size="micro" fontWeight="bold" color={color === 'gray60' ? neutralLabel : color}>
        {text}
      </Text>
    </View>
  )
}

const lockMargins = { marginRight: 4 }
const pinMargins = { marginTop: 4, marginRight: 8, marginBottom: 6, marginLeft: 4 }
