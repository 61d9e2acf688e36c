import './src/platform/prepare'

// The kits' gallery is a page of its own beside the app. Development shows it under /gallery; a
// build for people leaves it out, unless it is asked for alone.
const showsGallery =
  process.env.EXPO_PUBLIC_GALLERY === '1' ||
  (__DEV__ && globalThis.location?.pathname.startsWith('/gallery'))

if (showsGallery) require('./gallery')
else require('./src/app/entry')
