/**
 * The phone below the app: only what is native code on a real one. All JavaScript is the real thing, that of the
 * packages too.
 */
require('./expo-modules')
require('./react-native')
require('./packages')
