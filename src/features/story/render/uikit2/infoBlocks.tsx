import { asId, asList, asNumber, asRecord, asRecords, asText } from '@/document/engine/readValue'
import { FAQ, HowTo, QnA, Recipe } from '@/uikit'
import { SpotlightView } from '../embeds/SpotlightView'
import { Table } from '../embeds/Table'
import { SpaceBelow } from '../SpaceBelow'
import type { RenderBlock } from './EmbedOptions'

/** Blocks that store their content in fields instead of text, for example tables and recipes. */
export const infoBlocks: Record<string, RenderBlock> = {
  table(data) {
    const headers = asList(data.get('headers'))
    const rows = asList(data.get('data'))
    if (!headers || !rows) return null
    return (
      <Table headers={headers.map(text)} data={rows.map(row => (asList(row) ?? []).map(text))} />
    )
  },

  faq(data) {
    const questions = asRecords(data.get('faq')).map(({ question, answer }) => ({
      question: text(question),
      answer: text(answer),
    }))
    return questions.length > 0 && <FAQ questions={questions} />
  },

  how_to(data) {
    const title = asText(data.get('title'))
    const description = asText(data.get('description'))
    const steps = asList(data.get('steps'))
    if (!title || !description || !steps) return null
    return (
      <HowTo
        isSmallSize
        title={title}
        description={description}
        steps={asRecords(steps).map(step => ({
          name: text(step.name),
          description: text(step.description),
          image: getImageURL(step.image) ?? '',
        }))}
      />
    )
  },

  recipe(data) {
    if (recipeFields.every(field => data.get(field) === undefined)) return null
    return (
      <Recipe
        name={text(data.get('name'))}
        description={text(data.get('description'))}
        image={getImageURL(data.get('media')) ?? ''}
        ingredients={asList(data.get('ingredients'))?.map(text) ?? ['']}
        instructions={
          asList(data.get('instructions'))
            ? asRecords(data.get('instructions')).map(({ step, instruction }, index) => ({
                step: asNumber(step) ?? index + 1,
                instruction: text(instruction),
              }))
            : [{ step: 1, instruction: '' }]
        }
      />
    )
  },

  qna: (data, { qna }) => (
    <QnA
      cover={asText(data.get('cover')) ?? ''}
      title={asText(data.get('title')) ?? ''}
      handler={qna}
    />
  ),

  spotlight(data) {
    const mainLogo = getImageURL(data.get('mainLogo'))
    const description = asText(data.get('description'))
    const logos = asRecords(data.get('logos')).map(({ label, url, media }) => ({
      label: asText(label),
      url: asText(url),
      imageURL: getImageURL(media),
    }))
    if (!mainLogo && !description && logos.length === 0) return null
    return (
      <SpaceBelow size={12}>
        <SpotlightView
          isDesktop={false}
          mainLogo={mainLogo}
          description={description}
          textColor={asText(data.get('textColor'))}
          backgroundColor={asText(data.get('backgroundColor'))}
          endAt={asText(data.get('endAt'))}
          logos={logos}
        />
      </SpaceBelow>
    )
  },
}

const recipeFields = ['name', 'description', 'media', 'ingredients', 'instructions']

/** Some values are stored as numbers, for example in the cells of a table. */
const text = (value: unknown) => asId(value) ?? ''

const getImageURL = (media: unknown) => asText(asRecord(media)?.externalURL)
