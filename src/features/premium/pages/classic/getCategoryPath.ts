import { type CollectionRow, SELECTION } from '../lists/premiumLists'

/** In the classic interface the path has the topic's id after the last hyphen. */
export const getCategoryPath = ({ id, slug }: CollectionRow['topic']) =>
  `/lorvanta-plus/kategori/${id === SELECTION.id ? slug : `${slug}-${id}`}`
