/**
 * Holds the page content of one hotel: pictures, brand, notices, labels and sections. The
 * constants above the object are path prefixes and whole paths, put together while the module
 * loads. Hotel pictures come from one folder and section pictures from another. The object has no
 * declared type, so the compiler doesn't compare it with what a service expects until it is used
 * there.
 */
const pictures = '/content/dam/property-images/en-us/rs/us/fl/orlando-test-city/09745';
const editorial = '/content/dam/images/roamstead/en-us/property-editorial';
/**
 * Serves as `src` and as the base of both variations, which only add a query for the width. The
 * one for breakpoint 768 asks for a width of 720.
 */
const exterior = `${pictures}/09745_exterior_view_11.jpg`;
/**
 * Both the white and the colour logo point to this file.
 */
const logo = '/content/dam/images/global/logos/rs_logo.svg';

/**
 * `results` is a list even for one hotel. The hotel code is also part of the picture folder and of
 * the file names, so a new `propertyId` alone leaves the pictures on the old paths.
 */
export const propertyServletDocument = {
  results: [
    {
      propertyId: '09745',
      brandId: 'RS',
      images: [
        {
          category: 'Exterior',
          altText: 'The entrance of Roamstead by Zandoro Orlando Downtown.',
          src: exterior,
          caption: '',
          variations: [
            { url: `${exterior}?downsize=1800:*`, breakpoint: 1800 },
            { url: `${exterior}?downsize=720:*`, breakpoint: 768 },
          ],
        },
        {
          category: 'Lobby',
          altText: 'The lobby of Roamstead by Zandoro Orlando Downtown.',
          src: `${pictures}/09745_lobby_view_222.jpg`,
          caption: 'Lobby',
          variations: [],
        },
      ],
      brand: {
        code: 'RS',
        title: 'Roamstead by Zandoro',
        link: '/content/zor-ecomm-responsive/en-us/rs/home',
        whiteLogo: logo,
        colorLogo: logo,
        shortLogo: '',
      },
      notifications: [
        { title: 'Special Notice', description: 'Lorem ipsum dolor sit amet, consectetur adipiscing elit.' },
      ],
      badges: [],
      headlineBadges: [],
      intro: {
        title: 'Welcome to Orlando, all',
        subtitle: 'A short walk from the Sample Museum and the Sample Theater Test',
        description:
          '<p>Roamstead by Zandoro Orlando Downtown has plain, modern rooms at a fair price in the city.</p>',
      },
      labels: {
        keyAmenities: 'Featured Amenities',
        checkIn: 'Check In',
        checkOut: 'Check Out',
        childrenStayPolicy: 'Children Stay Free Policy',
        petPolicy: 'Pet Policy',
        smokePolicy: 'Smoking Policy',
      },
      sections: [
        {
          title: 'Amenities You Can Count On',
          image: {
            src: `${editorial}/RS_pdp_amenities_smileunderwater_pool_2.jpg`,
            altText: 'Pool',
            variations: [],
          },
        },
        {
          title: 'Adventure Awaits',
          image: {
            src: `${editorial}/RS_pdp_attractions_rollercoaster_amusementpark_2.jpg`,
            altText: 'Attractions',
            variations: [],
          },
        },
      ],
    },
  ],
};
