import './src/platform/prepare'

// Development also shows the kits' gallery, a page beside the app, under /gallery.
if (__DEV__ && globalThis.location?.pathname.startsWith('/gallery')) require('./gallery')
else require('@page')
