import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const CONTENT = fileURLToPath(new URL('../../content', import.meta.url))

/** The finished clips in a folder, and the list that knows by a hash what each was made from. */
export class Shelf {
  #list
  #folder
  #hashes

  /** the game's own "lines" or "curriculum" */
  static of = name => new Shelf(fileURLToPath(new URL(`made/${name}.txt`, import.meta.url)), CONTENT)

  constructor(list, folder) {
    const lines = existsSync(list) ? readFileSync(list, 'utf8') : ''
    this.#list = list
    this.#folder = folder
    this.#hashes = new Map([...lines.matchAll(/^(\w+) (.+)$/gm)].map(([, hash, address]) => [address, hash]))
  }

  has({ address, hash }) {
    return this.#hashes.get(address) === hash && existsSync(join(this.#folder, address))
  }

  /** the bytes of a clip that was made from the same, if there is one */
  twinOf({ hash }) {
    for (const [address, other] of this.#hashes)
      if (other === hash && this.has({ address, hash })) return readFileSync(join(this.#folder, address))
  }

  put({ address, hash }, bytes) {
    writeWhole(join(this.#folder, address), bytes)
    this.#hashes.set(address, hash)
  }

  keepOnly(addresses) {
    for (const address of this.#hashes.keys()) {
      if (addresses.has(address)) continue
      rmSync(join(this.#folder, address), { force: true })
      this.#hashes.delete(address)
    }
  }

  save() {
    const addresses = [...this.#hashes.keys()].sort()
    writeWhole(this.#list, addresses.map(address => `${this.#hashes.get(address)} ${address}\n`).join(''))
  }
}

/** writes a file so that it is there whole or not at all */
function writeWhole(file, bytes) {
  mkdirSync(dirname(file), { recursive: true })
  writeFileSync(`${file}.new`, bytes)
  renameSync(`${file}.new`, file)
}
