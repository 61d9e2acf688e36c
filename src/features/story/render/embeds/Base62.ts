const alphabet = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz'

/** The short form of ids in URLs. BigInt, because ids exceed the precision of a number. */
export const Base62 = {
  decode: (text: string) =>
    Array.from(text)
      .reduce((sum, character) => sum * 62n + BigInt(alphabet.indexOf(character)), 0n)
      .toString(),

  encode(number: number | bigint): string {
    const value = BigInt(number)
    const last = alphabet[Number(value % 62n)]
    return value < 62n ? last : Base62.encode(value / 62n) + last
  },
}

export const isBase62 = (text: string) =>
  /^[\da-z]+$/i.test(text) && /\d/.test(text) && /[a-z]/i.test(text)
