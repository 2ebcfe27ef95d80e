import { Image } from 'expo-image';

import { isImageOnDisk } from './imageCache';

jest.mock('expo-image', () => ({ Image: { getCachePathAsync: jest.fn() } }));

test('a question that Android fails to answer means that the picture must be fetched', async () => {
  const getCachePath = jest.spyOn(Image, 'getCachePathAsync').mockImplementation(async (address) => {
    if (!address.startsWith('https:')) throw new Error('Expected URL scheme http or https');
    return address.endsWith('kept.png') ? '/cache/1' : null;
  });
  const addresses = ['https://x.example/kept.png', 'https://x.example/new.png', 'a.png', ''];
  expect(await Promise.all(addresses.map(isImageOnDisk))).toEqual([true, false, false, false]);
  expect(getCachePath).not.toHaveBeenCalledWith('');
});
