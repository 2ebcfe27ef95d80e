import { destinationFromPlacePrediction, makeCurrentLocationPlaceId } from './placeIds';

test.each([
  ['current_location_52_-13.405', { latitude: 52, longitude: -13.405 }],
  ['current_location_52_1e-7', {}],
  ['current_location_+52_13', {}],
  ['current_location_52.5x_13', {}],
  ['town-52_13', {}],
  [makeCurrentLocationPlaceId({ latitude: 51.4779, longitude: -0.0000004 }), { latitude: 51.4779, longitude: 0 }],
])('a place called %s lies at %j', (place_id, position) => {
  const structured_formatting = { main_text: 'Here' };
  expect(destinationFromPlacePrediction({ place_id, description: 'Here, Now', structured_formatting })).toEqual({
    description: 'Here, Now',
    mainText: 'Here',
    secondaryText: '',
    placeId: place_id,
    ...position,
  });
});
