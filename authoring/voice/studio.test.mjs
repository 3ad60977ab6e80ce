import assert from 'node:assert/strict'
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, test } from 'node:test'
import { lineRecipe } from './clips.mjs'
import { Shelf } from './shelf.mjs'
import { loudness } from './speech/loudness.mjs'
import { peak } from './speech/ogg.mjs'
import { run } from './programs.mjs'
import { record } from './studio.mjs'

let folder
beforeEach(() => (folder = mkdtempSync(join(tmpdir(), 'voice-'))))
afterEach(() => rmSync(folder, { recursive: true }))

const bytesOf = address => readFileSync(join(folder, address))

/** records texts by their addresses, and gives the addresses of those that had to be spoken */
async function recorded(texts, afterEachClip = () => {}) {
  const clips = Object.entries(texts).map(([address, text]) => ({
    address,
    ...lineRecipe({ speaker: 'Narrator', mood: 'warm', text }),
  }))
  const spoken = []
  await record(clips, new Shelf(join(folder, 'made.txt'), folder), report => {
    spoken.push(report.split(': ')[1])
    afterEachClip()
  })
  return spoken
}

test('a changed line is spoken again, the others are left, and what is gone is deleted', async () => {
  assert.deepEqual(await recorded({ a: 'Yes.', b: 'No.', c: 'Up.' }), ['a', 'b', 'c'])
  assert.deepEqual(await recorded({ a: 'Yes.', b: 'No!' }), ['b'])
  assert.ok(!existsSync(join(folder, 'c')))
})

test('lines that changed places are copied, not spoken', async () => {
  await recorded({ a: 'Yes.', b: 'No.' })
  const [yes, no] = ['a', 'b'].map(bytesOf)
  assert.deepEqual(await recorded({ a: 'No.', c: 'Yes.' }), [])
  assert.deepEqual(['a', 'c'].map(bytesOf), [no, yes])
})

test('a recording that was broken off goes on where it was', async () => {
  const texts = { a: 'Red.', b: 'Blue.' }
  await assert.rejects(recorded(texts, () => assert.fail('broken off')))
  assert.deepEqual(await recorded(texts), ['b'])
})

test('a sentence is still as loud as the others once it is encoded, and no peak is clipped', async () => {
  await recorded({ a: 'One, two, three, four, five, six, seven. We counted them all, and then we went home.' })
  const pcm = run('oggdec', ['-Q', '-R', '-o', '-', '-'], bytesOf('a'))
  const samples = Float32Array.from(new Int16Array(pcm.buffer, pcm.byteOffset, pcm.length / 2), value => value / 32767)
  assert.ok(Math.abs(loudness(samples, 24000) + 16) < 0.7)
  assert.ok(peak(bytesOf('a')) < -1)
})

test('a speaker without a voice is named', () => {
  assert.throws(() => lineRecipe({ speaker: 'Nobody', mood: 'warm', text: 'Hello.' }), /"Nobody".*casting\.csv/)
})
