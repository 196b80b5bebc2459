// Tests start with any screen, so they know its texts from the beginning.
require('./src/i18n/i18n').addTexts(require('./src/i18n/texts/texts').texts)
