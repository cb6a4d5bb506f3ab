import { buildService } from '@testing/service';

import { InterventionService } from './InterventionService';

test('the current intervention is asked for without the id of one that was read before', async () => {
  const { calls, service } = buildService(InterventionService, {
    answers: { GET_INTERVENTION: { content: [], id: 'a', status: 'READ' } },
  });
  await service.getIntervention('a');
  await service.getIntervention();
  expect(calls.map(({ params }) => params.id)).toEqual(['a', undefined]);
});
