/*
 * Describes the video shopping screen in three states that differ only in the answer to one query:
 * held back, without edges, and with edges from the fixtures.
 */
import { typed } from '@/dev/mocks/Fixture';
import { videoShoppingFixtures } from '@/dev/stories/fixtures/videos';
import { respond, type Story } from '@/dev/stories/Story';
import { VideoShoppingListDetailDocument } from '@/graphql/generated/operations';

/**
 * The id in the variables is the '1' that `param` gives the screen, so change both together.
 */
const _createResponse = (isLoading: boolean, edges: ReturnType<typeof videoShoppingFixtures.count>) => [
  respond(
    VideoShoppingListDetailDocument,
    { allVideoShopping: typed('VideoShoppingConnection', { edges }) },
    { variables: { id: '1', limit: 5 }, isLoading },
  ),
];

export const VideoShoppingStory: Story<'VideoShoppingScreen'> = {
  screen: 'VideoShoppingScreen',
  param: { id: '1' },
  state: [
    { title: 'Loading', response: _createResponse(true, []) },
    { title: 'Empty', response: _createResponse(false, []) },
    { title: 'All Video', response: _createResponse(false, videoShoppingFixtures.count(100)) },
  ],
};
