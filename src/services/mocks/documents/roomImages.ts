/*
 * Lists pictures for three rooms and an empty list for a fourth, so that a room without pictures
 * is covered too. The image host is read once, when the module loads.
 */
import { settings } from '@/platform/settings/settings';
import type { RoomImages } from '@/services/availability/types';

const beach = `${settings.imageHost}/is/image/ZandoroDev/re_3x2_flat_beach_01`;

/**
 * `file` only becomes the id: `src` shows the same beach for each room. The seed changes just the
 * widest variation.
 */
const showRoom = (roomId: string, file: string, altText: string, seed: number): RoomImages => ({
  roomId,
  images: [
    {
      id: file,
      altText,
      caption: '',
      src: `${beach}?wid=500`,
      jwpId: '',
      variations: [
        { url: `https://placeholders.example/seed/${seed}/1280/720`, breakpoint: 1024, width: 1280 },
        { url: `${beach}?wid=730`, breakpoint: 768, width: 730 },
        { url: `${beach}?wid=340`, breakpoint: 0, width: 340 },
      ],
    },
  ],
});

export const roomImagesDocument: RoomImages[] = [
  showRoom('1BD', 're_3x2_flat_beach_01.jpg', '1 Bedroom condo with king bed', 2),
  showRoom('1TQ', 're_3x2_flat_beach_02.jpg', 'Deluxe luxury room with sofa', 3),
  showRoom('PND1', 're_3x2_flat_beach_03.jpg', 'Accessible Double room', 5),
  { roomId: 'DT1', images: [] },
];
