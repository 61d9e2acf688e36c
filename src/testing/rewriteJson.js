// Not in TypeScript, because the sandbox imports it, too.

/** Writes the JSON with other spaces and another order of the keys, as a server does that stores it as data. */
exports.rewriteJson = text => JSON.stringify(JSON.parse(text), reverseKeys, 1)

const reverseKeys = (_key, value) =>
  value?.constructor === Object ? Object.fromEntries(Object.entries(value).reverse()) : value
