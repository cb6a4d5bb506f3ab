import { Emitter } from './Emitter';

test('listeners run in order, once or until removed, and past one that throws', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const emitter = new Emitter<{ ping: number }>();
  const heard: string[] = [];
  const kept = (count: number) => void heard.push(`kept ${count}`);

  emitter.emit('ping', 0);
  emitter.on('ping', () => {
    throw new Error('broken listener');
  });
  emitter.once('ping', (count) => heard.push(`once ${count}`));
  const { remove } = emitter.on('ping', (count) => heard.push(`removed ${count}`));
  emitter.on('ping', kept);

  emitter.emit('ping', 1);
  remove();
  remove();
  emitter.emit('ping', 2);
  emitter.off('ping', kept);
  emitter.emit('ping', 3);
  expect(heard).toEqual(['once 1', 'removed 1', 'kept 1', 'kept 2']);
});
