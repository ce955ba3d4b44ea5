import { pictureMessageOf } from './storyKinds';

test.each([
  ['SHARE_SWC', null, /^Tea\n\nVisit my website: .*\/7\?key-store-is-on=true\n/],
  ['SHARE_CATEGORY', 'hot-drinks', /^Buy Drinks products from Asha\n.*key_category_type_id=hot_drinks&/],
  ['SHARE_SFO_OFFER', 'EXCLUSIVE VALUE OFFER', /^\*EXCLUSIVE VALUE OFFER\* at Asha\n\nTea\n/],
  ['SHARE_SFO_OFFER', 'EXCLUSIVE COMBO OFFER', /^\*EXCLUSIVE COMBO OFFER\* at Asha\n\nTea\n/],
  ['SHARE_SFO_OFFER', 'ANOTHER OFFER', null],
])('the message of a %s story headed %s', (story_type, heading, message) => {
  const story = { id: 1, story_type, heading, text: 'Tea', description: 'Drinks' };
  expect(pictureMessageOf(story, { code: 7, displayName: 'Asha' })).toEqual(
    message && expect.stringMatching(message),
  );
});
