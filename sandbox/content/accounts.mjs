import { createUser } from './people.mjs'

/**
 * Accounts to log in with. All have the password "Rahasia123". The code in an SMS or a mail is always 123456.
 *
 * | e-mail                       | phone         | who                                                  |
 * |------------------------------|---------------|------------------------------------------------------|
 * | sari@lorvanta.example        | 081200000001  | an ordinary grown-up reader                          |
 * | bima@lorvanta.example        | 081200000002  | 15 years old                                         |
 * | tanpaumur@lorvanta.example   | 081200000003  | has no birth date                                    |
 * | baru@lorvanta.example        | 081200000004  | hasn't agreed to the terms, address not verified     |
 * | ratna@lorvanta.example       | 081200000005  | writes for the newsroom, may pin comments            |
 * | pengikut@lorvanta.example    | 081200000006  | has blocked the author of the story "penulis-diblokir" |
 * | tanpaponsel@lorvanta.example | (none)        | has no phone number                                  |
 * | tanpasurel@lorvanta.example  | 081200000009  | registered by phone, has no email address            |
 * | dibekukan@lorvanta.example   | 081200000007  | an inactive account, which can't log in              |
 * | belumsurel@lorvanta.example  | 081200000010  | has not confirmed the address                        |
 * | belumponsel@lorvanta.example | 081200000011  | has not confirmed the phone number                   |
 * | setengah@lorvanta.example    | 081200000012  | has filled in less than half of the profile          |
 * | pemblokir@lorvanta.example   | 081200000013  | has blocked 10 users, which is the limit             |
 * | rajin@lorvanta.example       | 081200000041  | a writer with pages of stories, comments, reactions  |
 * | tim@staf.lorvanta.example    | 081200000042  | belongs to the staff                                 |
 * | belumjawab@lorvanta.example  | 081200000031  | has never been shown the terms                       |
 * | panjang@lorvanta.example     | 081200000019  | has the longest name that the forms allow            |
 * | kakak@lorvanta.example       | 081200000032  | shares the phone number with the next one            |
 * | adik@lorvanta.example        | 081200000032  | shares the phone number with the one before          |
 */
const rows = [
  ['sari', 'Sari Melati', '1992-06-18', {}],
  ['bima', 'Bima Arya Saputra', null, { isYoung: true }],
  ['tanpaumur', 'Tio Tanpa Umur', null, {}],
  [
    'baru',
    'Dina Baru',
    '1999-01-30',
    { emailVerified: false, phoneVerified: false, profileMeter: 30, terms: 'PENDING' },
  ],
  ['ratna', 'Ratna Kusumadewi', '1988-03-02', {}],
  ['pengikut', 'Putra Pengikut', '1995-11-09', { blocks: 1 }],
  ['dibekukan', 'Akun Dibekukan', '1990-08-17', { status: 'INACTIVE' }],
  ['tanpaponsel', 'Wati Tanpa Ponsel', '1985-02-11', { phone: '', phoneVerified: false }],
  ['tanpasurel', 'Joni Tanpa Surel', '1979-10-05', { email: '', emailVerified: false }],
  ['belumsurel', 'Rini Belum Surel', '1990-04-21', { emailVerified: false }],
  ['belumponsel', 'Agus Belum Ponsel', '1994-07-13', { phoneVerified: false }],
  ['setengah', 'Yuli Setengah Jadi', '1997-12-02', { profileMeter: 45 }],
  ['pemblokir', 'Bayu Pemblokir', '1991-09-27', { blocks: 10 }],
  ['rajin', 'Dewi Anindita', '1989-01-19', { phone: '+6281200000041' }],
  [
    'tim',
    'Tama Tim Dalam',
    '1990-10-28',
    { phone: '+6281200000042', email: 'tim@staf.lorvanta.example' },
  ],
  [
    'belumjawab',
    'Nanda Belum Jawab',
    '1996-05-23',
    { phone: '+6281200000031', terms: 'NOT_VIEWED' },
  ],
  ['kakak', 'Kirana Kakak', '1991-09-14', { phone: '+6281200000032' }],
  ['adik', 'Adit Adik', '1998-03-27', { phone: '+6281200000032' }],
  ['panjang', 'Siti Nurhalizah', '1993-05-09', {}],
]

export const password = 'Rahasia123'
export const otp = '123456'

/** The usernames of the accounts that have published stories. */
const writers = {
  ratna: 'ratnakusuma',
  rajin: 'dewianindita',
  panjang: 'siti.kusumawardhaningrum',
}

/** Returns the accounts of `rows`, and adds their users to `users`. The `writers` are there already. */
export function createAccounts(clock, users) {
  return rows.map(([name, fullName, birthday, { isYoung, terms, blocks, ...more }], index) => {
    const email = more.email || `${name}@lorvanta.example`
    const phone = `+6281200000${String(index + 1).padStart(3, '0')}`
    const born = isYoung ? clock.ago({ days: 365 * 15 + 40 }) : birthday && `${birthday}T00:00:00Z`
    const written = { email, phone, birthDate: born ?? '', ...more }
    const writer = users.find(({ username }) => username === writers[name])
    const user = writer
      ? Object.assign(writer, written)
      : createUser(clock, {
          id: String(9001 + index),
          name: fullName,
          username: `${name}.baca`,
          aboutMe: 'Pembaca setia.',
          ...written,
        })
    if (terms) user.userTermsAndConditionsAgreement.status = terms
    if (blocks) user.blockedUserIDs = users.slice(24 - blocks, 24).map(({ id }) => id)
    if (!users.includes(user)) users.push(user)
    return { email, phone, password, user }
  })
}
