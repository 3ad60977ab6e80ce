import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import ort from 'onnxruntime-node'
import { average, cleaned, saidFrames, tuned, wordStarts } from './frames.mjs'
import { letterIds } from '../text/letters.mjs'

export const RATE = 24000
const FRAME = 600
const CHANNELS = 512
const STYLE = 256

const file = name => fileURLToPath(new URL(`../model/${name}`, import.meta.url))
const voices = new Map()
let encoder, decoder

const load = name =>
  ort.InferenceSession.create(file(name), {
    intraOpNumThreads: 1,
    interOpNumThreads: 1,
    graphOptimizationLevel: 'all',
    extra: { session: { disable_quant_qdq: '1' } }, // else the weights are unpacked anew for every clip
  })

function styles(name) {
  if (!voices.has(name)) {
    const bytes = readFileSync(file(`voices/${name}.bin`))
    voices.set(name, new Float32Array(bytes.buffer, bytes.byteOffset, bytes.length / 4))
  }
  return voices.get(name)
}

/** the style of a mix of voices, such as { af_heart: 0.7, af_nicole: 0.3 }, for a text of some length */
function style(mix, length) {
  const mixed = new Float32Array(STYLE)
  for (const [name, share] of Object.entries(mix))
    styles(name)
      .subarray(length * STYLE, (length + 1) * STYLE)
      .forEach((value, i) => {
        mixed[i] += share * value
      })
  return new ort.Tensor('float32', mixed, [1, STYLE])
}

/** what the encoder makes of a text; the thought before its first letter ends in a clear pause */
async function encode(text, first, manner) {
  const tokens = [0, ...text.map(letter => letterIds[letter]), 0]
  const slowly = i => i > 0 && i <= first && text[i - 1] === ':'
  const { sounds, frames, melody, energy } = await encoder.run({
    tokens: new ort.Tensor('int64', BigInt64Array.from(tokens, BigInt), [1, tokens.length]),
    style: style(manner.timing ?? manner.voice, text.length),
    speed: new ort.Tensor(
      'float32',
      Float32Array.from(tokens, (_, i) => manner.speed * (slowly(i) ? 0.4 : 1)),
      [tokens.length],
    ),
  })
  return { sounds, lengths: Array.from(frames.data, Number), melody: melody.data, energy: energy.data }
}

/** Moves each sound by a share towards its fellow in a text of as many letters. A letter sounds alike in all its frames. */
function lean({ sounds, lengths }, other, share) {
  let frame = 0
  let fellow = 0
  lengths.forEach((length, letter) => {
    for (let channel = 0; channel < CHANNELS; channel++) {
      const goal = other.sounds.data[channel * other.sounds.dims[2] + fellow]
      const start = channel * sounds.dims[2] + frame
      for (let at = start; at < start + length; at++) sounds.data[at] += share * (goal - sounds.data[at])
    }
    frame += length
    fellow += other.lengths[letter]
  })
}

/** what the voice does in every frame of a phrase; the thought before it is not said */
async function plan({ phonemes, thought = '', swing = 1, open, towards, share }, manner) {
  const text = [...thought, ...phonemes]
  const first = [...thought].length
  const raw = await encode(text, first, manner)
  if (towards) lean(raw, await encode([...thought, ...towards], first, manner), share)
  const { sounds, lengths } = raw
  const { melody, energy } = cleaned(text, lengths, raw.melody, raw.energy)
  const said = saidFrames(text, first, lengths, energy, manner.pause)
  const halves = said.flatMap(frame => [2 * frame, 2 * frame + 1])
  return {
    length: said.length,
    starts: wordStarts(text, first, lengths, said).map(frame => (frame * FRAME) / RATE),
    sounds: channel => said.map(frame => sounds.data[channel * sounds.dims[2] + frame]),
    melody: tuned(
      halves.map(half => melody[half]),
      average(melody),
      { height: manner.height, swing: swing * manner.swing, open },
    ),
    energy: halves.map(half => energy[half]),
  }
}

/**
 * Speaks phrases with one voice and gives the samples of each, and the seconds at which its words start. The model evens out its voice over all that it
 * speaks at once, so short words come out clean only among others.
 */
export async function speak(phrases, manner) {
  encoder ??= await load('encoder.onnx')
  decoder ??= await load('decoder.onnx')
  const plans = []
  for (const phrase of phrases) plans.push(await plan(phrase, manner))

  const length = plans.reduce((sum, part) => sum + part.length, 0)
  const sounds = new Float32Array(CHANNELS * length)
  for (let channel = 0, at = 0; channel < CHANNELS; channel++)
    for (const part of plans) {
      sounds.set(part.sounds(channel), at)
      at += part.length
    }
  const halves = name =>
    new ort.Tensor('float32', Float32Array.from(plans.flatMap(part => part[name])), [1, 2 * length])
  const { audio } = await decoder.run({
    sounds: new ort.Tensor('float32', sounds, [1, CHANNELS, length]),
    melody: halves('melody'),
    energy: halves('energy'),
    style: style(manner.voice, Math.min(25, length)),
  })
  let end = 0
  return plans.map(({ length, starts }) => ({ samples: audio.data.slice(end, (end += length * FRAME)), starts }))
}
