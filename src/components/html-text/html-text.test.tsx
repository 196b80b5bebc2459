import { render, screen } from '@testing-library/react'

import { HTMLText } from './html-text'
import { plainText, stripLineBreaks } from './read-html'

test('every form of a line break becomes one', () => {
  expect(stripLineBreaks('a<br>b<BR />c<br/ >d</br>')).toBe('a\nb\nc<br/ >d</br>')
})

test.each([
  ['a<br>b<BR />c<br class="x">d</br>e', 'a\nb\nc\nde'],
  ['as typed:\n  two lines', 'as typed:\n  two lines'],
  [
    '<p class="intro">Fish &amp; chips</p>\n\n<p>&nbsp;</p>\n<p>for <b>cats</b></p>',
    'Fish & chips\n\nfor cats',
  ],
  [
    'Good for:<ul>\n<li>teeth</li><li><p>coat</p></li></ul>and more',
    'Good for:\n\n• teeth\n• coat\n\nand more',
  ],
  [
    '<h2>Wash</h2><ol><li>Wet<ul><li>all over</li></ul></li><li>Dry</li></ol>',
    'Wash\n\n1. Wet\n• all over\n2. Dry',
  ],
  ['&pound;5 p&acirc;t&eacute; &#8211; it&#x2019;s &unknown; &lt;b&gt;', '£5 pâté – it’s &unknown; <b>'],
  ['less than <5% fat, 3 < 4, <b>unclosed', 'less than <5% fat, 3 < 4, unclosed'],
  ['a<script>alert("<p>")</script><!-- <b> --><img src="x" alt="a > b" onerror="alert(1)">b', 'ab'],
  ['<table><tr><td>Weight</td><td>2kg</td></tr><tr><td>Age</td></tr></table>', 'Weight 2kg\nAge'],
])('%s reads as its words', (html, words) => {
  expect(plainText(html)).toBe(words)
})

test('tagged words keep the colour of the text, and look as all their tags say', () => {
  render(
    <HTMLText text="plain <strong>bold <i>both</i></strong> <u>line</u>" style={{ color: 'rgb(1, 2, 3)' }} />,
  )
  expect(getComputedStyle(screen.getByText('bold')).color).toBe('rgb(1, 2, 3)')
  expect(getComputedStyle(screen.getByText('both')).fontStyle).toBe('italic')
  expect(screen.getByText('line')).toBeTruthy()
})
