/** `AddOnRenderer` shows an icon for these names, and any other text as it is. */
export const iconMap: readonly string[] = `
  18-plus add_photo add ai-line americanexpress aperture arrow-autofit-width arrow-down
  arrow-down-thick arrow-down-circle-white arrow-left-gray arrow-left arrow-right
  arrow-right-circle-black arrow-right-circle arrow-up arrow-up-thick arrow-up-circle-black
  arrow-up-circle-grey arrow-up-circle-lightgrey arrow-up-circle-white arrow-up-right
  assignment award-red backward-5s bar_chart bar-chart bell-plus bell-ring bell--white bold-1
  bold book book-open border-all breaking-news-outline bullet-list calendar camera camera-white
  check-circle-cyan check-circle-green check-circle check-square check check-white
  chevron-back-gray chevron-back-white chevron-back chevron-down chevron-next-black
  chevron-next-gray chevron-next-white chevron-next chevron-up circle circle-globe-link
  clock-active clock close-white close credit-card code-1 code coffee collection-active
  collection-white collection comment-active-alt comment-active comment-circle-gray
  comment-circle-white comment-gray comment-white comment copy-clipboard copy-gray
  copy-link-circle copy-white copy copy-circle corner-down-right corner-up-right create-story
  cta-button customer database delete slash sliders download draft-publisher draft drop-down
  edit-line edit edit-1 edit-2 editors-pick elipsis-menu embed embed-2 exclusive eye-gray
  eye-off eye-white eye fb facebook faq feather filter film flag food-recipe folder following
  following-active football forward-5s gallery-fill games globe google gift grid hamburger-menu
  hand-click hand-move heading-large heading-medium headphones heart-gray heart-red history
  home-active home-fill home-line home-new-line home ic-add ic-clock-active ic-clock
  ic-collection-active ic-collection ic-corona ic-home-active ic-home ic-injection
  ic-lplus-line ic-lplus-activated ic-lplus-inactive ic-new-lrvplus-active
  ic-new-lrvplus-inactive ic-new-lrvplus-outline-black ic-new-lrvplus-outline-grey
  ic-lorvantaplus-active ic-lorvantaplus ic-link ic-menu-active ic-menu ic-notification-active
  ic-notification ic-remove-grey ic-remove-red image-fullwidth image-inset image-outset image
  info info-report infographic-fill italic-1 italic jcb jwplayer kitabisa tapeka-white tapeka
  lorvanta-colorful lorvanta-derma-white lorvanta-gray layers layout like-active-alt
  like-active-white like-active like-gray like-white like link-1 link-2 link-3 link lipsus-fill
  list_bulleted list_numbered load-more loading-dot loading-white loading lock lock-red log-in
  log-out logout mail-fill mail-white mail map-pin mastercard medal menu-active menu
  minus-thick moon moon-fill moon-sparkling more-vertical mouse-pointer move news-card-gallery
  news-card-gallery-v2 news-card-podcast news-card-polling news-card-polling-v2 news-card-video
  news-card-video-v2 notification-active notification-white notification number-list
  opini-cerita-white paste-link pause pause-circle pause-line percent pie-chart pin-fill
  pin-gray pin-map play play-black play-circle play-line player-next player-back playlist
  polling polling-fill profile-white profile qna qna-2 question_answer quote-1 radio redo
  refresh repeat replay rss search-active search-gray search send seo-dashboard setting share-1
  share-gray share-to-timeline share-white share sidebar signal signout-red smartphone
  smartphone-black social-media sort-asc-grey sort-asc-white sort-asc sort-desc-grey
  sort-desc-white sort-desc sort-down sort-normal sort-top sosmed-facebook-blue
  sosmed-facebook-gray sosmed-facebook-white sosmed-facebook-circle sosmed-facebook
  sosmed-instagram-gray sosmed-instagram-white sosmed-instagram-circle sosmed-instagram
  sosmed-line-circle sosmed-line-green sosmed-line-white sosmed-line sosmed-linkedin
  sosmed-spotify-circle sosmed-tiktok sosmed-tiktok-circle sosmed-twitter sosmed-twitter-blue
  sosmed-twitter-gray sosmed-twitter-white sosmed-twitter-circle sosmed-twitter-new-circle
  sosmed-whatsapp sosmed-whatsapp-green sosmed-whatsapp-white sosmed-whatsapp-circle sosmed-x
  sosmed-youtube sosmed-youtube-circle sound-off sound-on special-content submit submit-blue
  submit-gray subtract sun sunrise tag text-fields thumbs tool topic trash trash-2
  trending-fill trending-white trending tv tv-active two-line underline-1 underline undo union
  upload user users users-white verified-green verified-round verified video-active video-fill
  video-line video-play-button video-white video video-story views visa x-circle volume-high
  volume-low volume-mid volume-x zoom-in-white
`
  .trim()
  .split(/\s+/)
