import { SELECTION, type Shelf } from '../lists/premiumLists'

/** The classic topic page reads the topic's id from behind the last hyphen. */
export const getCategoryPath = ({ id, slug }: Shelf['topic']) =>
  `/lorvanta-plus/kategori/${id === SELECTION.id ? slug : `${slug}-${id}`}`
