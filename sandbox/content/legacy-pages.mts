/** Pages of the older content service, by slug: their blocks under the names that the page gives them. */
export function legacyPages(host: string): Record<string, Record<string, object>> {
  const image = (name: string, altText: string) => ({
    width: 1200,
    height: 800,
    // The app asks this host for the picture in the size that it needs.
    domain: host,
    path: `/cdn/images/banners/${name}.png`,
    url: `http://${host}/cdn/images/banners/${name}.png`,
    altText,
  })
  const banner = {
    title: 'Good dogs deserve good things',
    subTitle: 'New in: winter coats',
    buttonText: 'Shop now',
    searchTerm: 'dog coat',
  }
  const examples = {
    'banner-block-example-1': banner,
    'hosted-video-block-example-1': {
      title: 'My pets',
      video: { url: `http://${host}/cdn/images/onboarding-tutorial-my-pets.mp4` },
    },
    'call-to-action-example-1': { buttonText: 'Find treats', searchTerm: 'treats' },
    'image-block-example-1': { image: image('family', 'A dog, a cat and two small pets') },
    'simple-text-block-example-1': { mainBody: 'Everything for the pets you love.' },
  }
  return {
    homepage: examples,
    'cms-testing': {
      ...examples,
      'block-container-example-1': {
        blocks: [{ contentLink: { expanded: { contentType: ['Block', 'BannerBlock'], ...banner } } }],
      },
    },
    'spring-closures': {
      image: { image: image('club', 'A dog and a rabbit beside a present') },
      title: { mainBody: 'We’re having a spring clean' },
      paragraph: { mainBody: 'Some stores close an hour earlier this week. You can still order online.' },
    },
  }
}
