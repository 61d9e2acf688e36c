/*
 * Shows the blocks that can stand inside or beside a story, such as a topic summary, questions,
 * instructions, a recipe and a restricted picture. The summary card is repeated for each of its
 * variants with the same text, and the other blocks appear once with short sample data. There is
 * no state here, so anything that opens or closes does so inside the kit's own components.
 */
import {
  FAQ,
  HowTo,
  ImageRestriction,
  QnA,
  Recipe,
  Spotlight,
  SummaryTopicCard,
  SummaryTopicCardVariant,
  Thumbnail,
} from '@/uikit'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * One step has a picture and the other an empty address, so both layouts of a step are covered.
 */
const steps = [
  { name: 'Siapkan', description: 'Cuci beras sampai airnya bening.', image: picture('dapur-a') },
  { name: 'Masak', description: 'Kukus selama tiga puluh menit.', image: '' },
]
/**
 * Spread into every variant of the card, so its field names must match the card's props.
 */
const summary = {
  createdDate: '2 Mar 2026 08:00 WIB',
  description:
    'Pemerintah daerah membuka kembali tiga ruas jalan setelah banjir surut. Warga mulai pulang, tetapi dua jembatan masih ditutup untuk diperiksa. Bantuan pangan berlanjut sampai akhir pekan.',
}

export default function FirstStoryBlocks() {
  // Only the first logo of Spotlight has a url, and only the first FAQ entry sets expanded. The
  // recipe lists step 2 before step 1, so the sample tells whether the order follows the step
  // number or the position in the list. ImageRestriction gets a constant shouldRestrict and an
  // empty onConfirm, so confirming changes nothing in this component.
  return (
    <>
      {Object.values(SummaryTopicCardVariant).map(variant => (
        <Sample key={variant} name={`SummaryTopicCard: ${variant}`}>
          <SummaryTopicCard variant={variant} {...summary} to="/topic/banjir" />
        </Sample>
      ))}
      <Sample name="Spotlight">
        <Spotlight
          backgroundColor="#0A2D44"
          textColor="#ffffff"
          mainLogo={picture('logo-harianrel-gelap')}
          description="Didukung oleh mitra kami"
          logos={[
            {
              label: 'Lini Hijau',
              url: 'https://mitra.test',
              imageURL: picture('lambang-linihijau'),
            },
            { label: 'Pena Kampus', imageURL: picture('lambang-penakampus') },
            { label: 'Harian Rel', imageURL: picture('lambang-harianrel') },
          ]}
        />
      </Sample>
      <Sample name="QnA">
        <QnA cover={picture('pasar-a')} title="Apa makanan kesukaanmu di pasar?" />
      </Sample>
      <Sample name="FAQ">
        <FAQ
          questions={[
            {
              question: 'Kapan pasar buka?',
              answer: 'Setiap hari pukul lima pagi.',
              expanded: true,
            },
            { question: 'Di mana parkir?', answer: 'Di sebelah timur.' },
          ]}
        />
      </Sample>
      <Sample name="HowTo">
        <HowTo isSmallSize title="Menanak nasi" description="Dengan kukusan bambu." steps={steps} />
      </Sample>
      <Sample name="Recipe">
        <Recipe
          name="Nasi liwet"
          image={picture('dapur-b')}
          description="Untuk empat orang."
          ingredients={['500 g beras', '200 ml santan']}
          instructions={[
            { step: 2, instruction: 'Rendam beras.' },
            { step: 1, instruction: 'Masak bersama santan sampai matang dan airnya habis.' },
          ]}
        />
      </Sample>
      <Sample name="ImageRestriction">
        <ImageRestriction shouldRestrict onConfirm={() => {}}>
          <Thumbnail variant="wide" src={picture('kota-d')} blur={20} rounded />
        </ImageRestriction>
      </Sample>
    </>
  )
}
