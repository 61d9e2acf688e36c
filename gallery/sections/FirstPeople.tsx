/*
 * Shows AvatarHeader and ProfileHeader for a person, a publisher, a banned profile and one still
 * loading. The profile variants are copies of one sample object with a few fields replaced, and
 * the avatar headers share a set of ready-made elements. No state is kept, so each sample depends
 * only on the values written here.
 */
import { Avatar, AvatarHeader, Button, Icon, ProfileHeader, Text, View } from '@/uikit'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * The counts cover a small number and one above ten thousand, and the website has no scheme but
 * does have a query with an ampersand, unlike the full addresses under socialMedia.
 */
const profile = {
  name: 'Sari Wulandari',
  avatar: picture('potret-sari'),
  cover: picture('pantai-b'),
  caption: 'Menulis tentang laut dan orang-orang yang hidup darinya.',
  info: {
    followCount: 12,
    followerCount: 15500,
    verified: true,
    companyName: 'Kantor Berita Pesisir',
    additionalLink: { text: 'Informasi organisasi', to: '/sari/organisation-info' },
    website: 'pesisir.test/?id=1&b=2',
    socialMedia: { facebook: 'https://facebook.com/sari', instagram: 'https://instagram.com/sari' },
  },
}

export default function FirstPeople() {
  // AvatarHeader takes elements for the picture, name and badge, not plain data, so they are built
  // once and spread into both samples.
  const person = {
    image: <Avatar src={profile.avatar} />,
    name: <Text fontWeight="bold">Sari Wulandari</Text>,
    badge: <Icon name="verified-green" size="x-small" />,
    to: '/sari',
  }
  // The info list mixes a string, a null and an element; the element carries a key because it
  // stands in an array. For the banned profile info is spread a second time, since the outer
  // spread is shallow and a bare { status: 'banned' } would drop the counts and links. The loading
  // profile has an empty info object, not a missing one.
  return (
    <>
      <Sample name="AvatarHeader: with everything">
        <AvatarHeader
          {...person}
          label="Baru"
          badgePosition="after-name"
          description={<Text size="small">Jurnalis</Text>}
          info={[
            '2 Mar 2026',
            null,
            <Text key="b" size="micro">
              5 menit
            </Text>,
          ]}
          action={<Button size="small">Ikuti</Button>}
        />
      </Sample>
      <Sample name="AvatarHeader: picture on the right">
        <AvatarHeader {...person} badgePosition="on-avatar" avatarOnRight alignContentToCenter />
      </Sample>
      <Sample name="ProfileHeader: a person">
        <ProfileHeader
          profile={profile}
          config={new Set(['WIDER RATIO COVER'])}
          toFollower="/sari/follower"
          toFollowing="/sari/following"
          action={
            <View marginTop={12}>
              <Button variant="primary">Ikuti</Button>
            </View>
          }
        />
      </Sample>
      <Sample name="ProfileHeader: a publisher without pictures">
        <ProfileHeader
          profile={{ ...profile, isPublisher: true, avatar: '', cover: '' }}
          config={new Set(['BORDERED', 'ROUND CORNER'])}
        />
      </Sample>
      <Sample name="ProfileHeader: banned">
        <ProfileHeader
          profile={{ ...profile, info: { ...profile.info, status: 'banned' } }}
          config={new Set(['SUPER ULTRA WIDE RATIO COVER'])}
        />
      </Sample>
      <Sample name="ProfileHeader: while loading">
        <ProfileHeader profile={{ name: '', info: {} }} config={new Set(['PLACEHOLDER'])} />
      </Sample>
    </>
  )
}
