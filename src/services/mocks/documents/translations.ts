import type { Translations } from '@/content/strings/types';

export const translationsDocument = {
  'en-US': {
    book: {
      search: {
        destinationPlaceholder: 'Where to next?',
        title: 'Search',
        section: { cities: 'Cities', other: 'Attractions, Airports & More' },
      },
    },
  },
  'es-LA': {
    book: {
      search: {
        destinationPlaceholder: '¿A dónde vamos?',
        title: 'Buscar',
        section: { cities: 'Ciudades', other: 'Atracciones, Aeropuertos y Más' },
      },
    },
  },
} satisfies Record<string, Translations>;
