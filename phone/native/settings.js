const app = require('../../app.json')
const complete = require('../../app.config.js')

/** What the build tells the system about the app. */
exports.settings = complete({ config: app.expo })
exports.isAndroid = process.env.EXPO_OS === 'android'
