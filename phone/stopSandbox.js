module.exports = () => void globalThis.sandbox.kill()
