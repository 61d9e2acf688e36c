import { Avatar, AvatarHeader, Badge, ProfileHeader, Separator, View } from '@/uikit2'
import { picture } from '../pictures'

const imageUrl = picture('potret-sari')

export default function SecondPeople() {
  return (
    <View flexGap={20}>
      <View flexDirection="row" flexWrap="wrap" flexGap={12}>
        {(['micro', 'mini', 'small', 'medium', 'big', 'extra-big'] as const).map(size => (
          <Avatar key={size} size={size} rounded={size !== 'medium'} imageUrl={imageUrl} />
        ))}
      </View>
      <AvatarHeader
        size="small"
        avatar={{ imageUrl }}
        content={{ title: 'Sari Wulandari', titleInfo: '3 jam lalu', iconName: 'check-fill' }}
        action={{ variant: 'primary', text: 'Ikuti' }}
      />
      <AvatarHeader
        size="medium"
        avatar={{ imageUrl }}
        content={{
          title: 'Sari Wulandari dengan nama yang sangat panjang sekali',
          titleInfo: '5 Jan 2024',
          description: 'Konten ini diproduksi oleh mitra media kami',
          iconName: 'check-fill',
        }}
        navigate={{ to: '/sari' }}
      />
      <AvatarHeader
        size="large"
        avatar={{ imageUrl }}
        label={
          <Badge size="small" color="blue" type="light">
            Penulis
          </Badge>
        }
        content={{ title: 'Sari Wulandari', description: 'Menulis tentang kota dan lautnya.' }}
        action={{ to: '/profile/edit', text: 'Ubah Profil' }}
        appearance={{ actionPlacement: 'bottom' }}
      />
      <ProfileHeader
        type="publisher"
        data={{
          name: 'Kabar Kota',
          companyName: 'PT Kabar Kota Nusantara',
          caption: 'Berita kota setiap pagi, dari redaksi yang tinggal di dalamnya.',
          avatarImageURL: picture('lambang-kabarkota'),
          coverImageURL: picture('kotamalam-kabarkota'),
          isVerified: true,
          stats: { followerCount: 12800 },
        }}
        url={{
          website: { to: '/browser?url=a' },
          instagram: { to: '/browser?url=b' },
          facebook: { to: '' },
        }}
        actions={{ follow: { isFollowed: false } }}
      />
      <Separator size="small" />
      <ProfileHeader
        type="self"
        data={{
          name: 'Sari Wulandari',
          caption: 'Menulis tentang kota dan lautnya.',
          avatarImageURL: imageUrl,
          stats: { followerCount: 210, followCount: 35 },
        }}
        actions={{ profileStats: {}, editProfile: { to: '/profile/edit' } }}
      />
      <Separator size="small" />
      <ProfileHeader
        type="user"
        data={{ name: 'Budi', avatarImageURL: imageUrl, status: 'banned' }}
        actions={{}}
      />
    </View>
  )
}
