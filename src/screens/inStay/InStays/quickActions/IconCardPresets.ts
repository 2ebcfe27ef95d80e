import type { IconKey } from '@/components/icons/iconList';

interface IconCardPreset {
  id: string;
  icon: IconKey;
  titleKey: string;
  subtitleKey: string;
}

const describeTile = (id: string, icon: IconKey, name: string, subtitle = 'subtitle'): IconCardPreset => ({
  id,
  icon,
  titleKey: `stays.inStays.features.${name}.title`,
  subtitleKey: `stays.inStays.features.${name}.${subtitle}`,
});

/** What the hub's tiles are called. */
export const IconCardPresets = {
  DIGITAL_TIPPING: describeTile('digital-tipping', 'digitalTipping', 'digitalTipping'),
  HOTEL_DINING: describeTile('hotel-dining', 'cutlery', 'hotelDining'), // its own drawing is that of the amenities
  AMENITIES: describeTile('amenities', 'amenities', 'amenities'),
  TRANSPORTATION: describeTile('transportation', 'carOutline', 'transportation'),
  RESERVATION: describeTile('reservation', 'bedOutline', 'reservation'),
  DIGITAL_KEY: describeTile('digital-key', 'keyLargeLink', 'digitalKey', 'subtitleLocked'),
  BOOK_ANOTHER_STAY: describeTile('book-another-stay', 'bookAnotherStay', 'bookAnotherStay'),
  GIVE_FEEDBACK: describeTile('give-feedback', 'starOutline', 'giveFeedback'),
};

export type IconCardPresetKey = keyof typeof IconCardPresets;
