// Phones draw the app without a browser.
export {}
