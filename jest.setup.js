// reanimated asks for the reduced-motion setting while it loads.
globalThis.window ??= globalThis
window.matchMedia ??= () => ({
  matches: false,
  addEventListener() {},
  removeEventListener() {},
  addListener() {},
  removeListener() {},
})
// The navigators watch their size.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
}
// Expo listens for commands of a development server, and a connection that nobody answers keeps a process alive.
globalThis.WebSocket = class {}
