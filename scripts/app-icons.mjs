// Draws what phones show of the app before it runs: src/assets/app/*.png.
//   node scripts/app-icons.mjs
import { mkdirSync, writeFileSync } from 'node:fs'
import { renderAsync } from '@resvg/resvg-js'

const folder = 'src/assets/app'

const paw = `<g fill="#FFFFFF">
  <path d="M0 6C13 6 20 15 25 24C30 32 35 37 35 47C35 57 27 62 18 62C11 62 7 58 0 58S-11 62 -18 62C-27 62 -35 57 -35 47C-35 37 -30 32 -25 24C-20 15 -13 6 0 6Z"/>
  <ellipse cx="-40" cy="8" rx="12" ry="17" transform="rotate(-20 -40 8)"/>
  <ellipse cx="-15" cy="-19" rx="13" ry="19" transform="rotate(-6 -15 -19)"/>
  <ellipse cx="15" cy="-19" rx="13" ry="19" transform="rotate(6 15 -19)"/>
  <ellipse cx="40" cy="8" rx="12" ry="17" transform="rotate(20 40 8)"/>
</g>`

/** A picture of 1024 points, with the paw so many times its own 100 points wide. */
const picture = (background, scale) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="1024" height="1024">
  <linearGradient id="green" x2="0" y2="1"><stop stop-color="#00AA28"/><stop offset="1" stop-color="#00871E"/></linearGradient>
  ${background}<g transform="translate(512 512) scale(${scale}) translate(0 -12)">${paw}</g></svg>`

const pictures = {
  // iOS rounds the corners itself and allows no transparency.
  icon: picture('<rect width="1024" height="1024" fill="url(#green)"/>', 6.6),
  // Android cuts any shape out of this one, but leaves the middle 60 per cent alone.
  'android-icon': picture('', 4.7),
  // Stands on the splash's dark ground, where Android shows a circle of two thirds.
  'android-splash': picture('<circle cx="512" cy="512" r="336" fill="url(#green)"/>', 4),
}

mkdirSync(folder, { recursive: true })
for (const [name, drawing] of Object.entries(pictures))
  writeFileSync(`${folder}/${name}.png`, (await renderAsync(drawing)).asPng())
