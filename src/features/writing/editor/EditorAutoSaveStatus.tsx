export const EditorAutoSaveStatus = () => null
