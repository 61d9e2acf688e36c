import { type CollectionRow, SELECTION } from '../lists/premiumLists'

/** In the classic interface the path ends with a hyphen and the topic's id. Only the path of `SELECTION` has no id. */
export const getCategoryPath = ({ id, slug }: CollectionRow['topic']) =>
  `/lorvanta-plus/kategori/${id === SELECTION.id ? slug : `${slug}-${id}`}`
