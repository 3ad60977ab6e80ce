// Runs one half of the speech model for network.py: a line of tensors in, a line of tensors out.
import { createRequire } from 'node:module'
import { createInterface } from 'node:readline'

const { InferenceSession, Tensor } = createRequire(new URL('../../../voice/', import.meta.url))('onnxruntime-node')
const ARRAYS = { float32: Float32Array, int64: BigInt64Array }

const unpacked = ({ type, dims, data }) =>
  new Tensor(type, new ARRAYS[type](new Uint8Array(Buffer.from(data, 'base64')).buffer), dims)
const packed = ({ type, dims, data }) =>
  ({ type, dims, data: Buffer.from(data.buffer, data.byteOffset, data.byteLength).toString('base64') })

const session = await InferenceSession.create(process.argv[2], {
  intraOpNumThreads: 2,
  interOpNumThreads: 1,
  logSeverityLevel: 3,
  extra: { session: { disable_quant_qdq: '1' } },
})

for await (const line of createInterface({ input: process.stdin })) {
  const given = JSON.parse(line)
  const answers = await session.run(Object.fromEntries(session.inputNames.map(name => [name, unpacked(given[name])])))
  console.log(JSON.stringify(session.outputNames.map(name => packed(answers[name]))))
}
