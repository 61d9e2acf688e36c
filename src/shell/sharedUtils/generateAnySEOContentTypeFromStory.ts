import { SchemaType } from '@/tracking/constants'

interface PublishedStory {
  contentPublish?: { document?: string | null } | null
}

const structured: string[] = [SchemaType.HOW_TO, SchemaType.RECIPE, SchemaType.FAQ]

/** The type of the first block that search engines treat as structured data, or `NON_SCHEMA`. */
export function generateAnySEOContentTypeFromStory(story?: PublishedStory | null): string {
  const types = blockTypes(story?.contentPublish?.document)
  return types.find(type => structured.includes(type)) ?? SchemaType.NON_SCHEMA
}

function blockTypes(text?: string | null): string[] {
  try {
    const { document } = JSON.parse(text ?? '') as { document: { nodes: { type: string }[] } }
    return document.nodes.map(node => node.type)
  } catch {
    return []
  }
}
