import { Fragment } from 'react'
import { Accordion } from '../../controls/accordion/Accordion'
import { Separator } from '../../core/primitives/Separator'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'

interface Props {
  /** Questions with `expanded` are open at first. */
  questions: readonly { question: string; answer: string; expanded?: boolean }[]
  qaTag?: string
}

/** A list of questions. Pressing a question shows or hides its answer. */
export function FAQ({ questions, qaTag }: Props) {
  const { story, common } = useTheme()
  return (
    <View
      qaTag={qaTag}
      bordered
      borderColor={story.faq.border}
      backgroundColor={common.background.primary}
      paddingX={10}
      paddingY={16}
    >
      {questions.map(({ question, answer, expanded }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same question may appear twice
        <Fragment key={index}>
          {index > 0 && (
            <View marginY={8}>
              <Separator />
            </View>
          )}
          <Accordion
            noPadding
            defaultState={expanded}
            title={
              <Text size="large" fontWeight="bold" family="serif">
                {question}
              </Text>
            }
          >
            <View paddingTop={16} paddingBottom={8}>
              <Text size="large" family="serif">
                {answer}
              </Text>
            </View>
          </Accordion>
        </Fragment>
      ))}
    </View>
  )
}
