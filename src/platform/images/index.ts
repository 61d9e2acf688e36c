import type { ImagesModule } from './types'

export * from './types'
export const { CachedImage, clearImageCaches, getImageSize, pictureAddress } = {} as ImagesModule
