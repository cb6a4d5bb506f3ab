/*
 * Checks the adapters between micro apps and the host, each against a fake device, logger or
 * navigation handler: storage, navigation, partners, files and logging. Much of it concerns
 * failure: which problems read as an empty result, which reject, and which are also shown to the
 * member.
 */
import { SsoType } from '@models/lib/common';

import { storage, StorageNamespace } from '@app/storage';
import { CommonModalEvent, eventBus } from '@core/events';
import { AppUrl } from '@core/models';
import { keychain } from '@platform/keychain';
import { fakeDevice, vendorCalls } from '@testing/platform/device';
import { fakeLogger, fakeNavigationHandler } from '@testing/service';

import { createFileOperations } from './files';
import { createMicroAppLogger } from './logger';
import { createNavigationHandler } from './navigation';
import { createChatHandler, createSsoHandler } from './partners';
import { persistentStorageAdapter } from './persistentStorage';

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('what a micro app stores is enciphered, damage reads as nothing, but a keychain that fails does not', async () => {
  // Both sides are written at the same time, before anything else is stored here. Each must be
  // readable afterwards, so writes that overlap may not spoil each other's key.
  await Promise.all(['front', 'back'].map((side) => persistentStorageAdapter.setItem(`card.${side}`, `${side} image`)));
  // Looks through the raw contents of every fake store, where the plain text must not appear.
  expect(JSON.stringify([...fakeDevice.stores].map(([, store]) => [...store]))).not.toContain('image');
  await expect(persistentStorageAdapter.getItem('card.front')).resolves.toBe('front image');
  await expect(persistentStorageAdapter.getItem('card.back')).resolves.toBe('back image');
  await expect(persistentStorageAdapter.getItem('nothing')).resolves.toBeUndefined();

  // Written past the adapter, so the value is not valid ciphertext. It reads as undefined, just
  // like a key that was never stored.
  await storage(StorageNamespace.MicroApps).setString('card.back', 'damaged');
  await expect(persistentStorageAdapter.getItem('card.back')).resolves.toBeUndefined();

  // A locked keychain may open later, so the read must reject. Undefined would tell the micro app
  // that nothing was saved.
  jest.spyOn(keychain, 'get').mockRejectedValue(Object.assign(new Error('locked'), { code: 'E_LOCKED' }));
  await expect(persistentStorageAdapter.getItem('card.front')).rejects.toThrow('locked');
});

test('a keychain that is slow at one start costs nothing that was stored', async () => {
  await persistentStorageAdapter.setItem('cards', 'saved');
  jest.useFakeTimers();
  // A promise that never settles stands for the slow keychain, so only the timeout can end the
  // write.
  const answers = jest.spyOn(keychain, 'get').mockReturnValue(new Promise(() => {}));
  const next = persistentStorageAdapter.setItem('cards', 'written over');
  // The expectation is attached before the clock moves. Otherwise the rejection would occur with
  // nobody listening.
  const refused = expect(next).rejects.toThrow('timeout');
  await jest.advanceTimersByTimeAsync(60_000);
  await refused;
  jest.useRealTimers();
  answers.mockRestore();
  // The timed-out write must have left both the old value and the key that reads it intact.
  await expect(persistentStorageAdapter.getItem('cards')).resolves.toBe('saved');
});

test('a destination that the host does not know leads nowhere, and says so', () => {
  const host = fakeNavigationHandler();
  const { canNavigate, navigate } = createNavigationHandler(host);
  navigate('claims/history', { claimId: '7' });
  navigate('claims/nowhere');
  // Comparing the whole list of calls proves that the unknown destination caused no link at all.
  expect(host.linkTo.mock.calls).toEqual([[{ action: AppUrl.SUBMITTED_CLAIMS, params: { claimId: '7' } }]]);
  expect([canNavigate('contact-us'), canNavigate('claims/nowhere')]).toEqual([true, false]);
});

test('a chat or a vendor’s site that cannot be opened is told to the member', async () => {
  const host = fakeNavigationHandler();
  const shown = jest.fn();
  const subscription = eventBus.on(CommonModalEvent.SHOW, shown);
  const attributes = { flexAcctKey: '7' };
  await createSsoHandler(host).handle({ attributes, type: SsoType.SPENDING_ACCOUNT, vendor: 'Alegeus' });
  expect(host.linkTo).toHaveBeenCalledWith({
    action: AppUrl.SPENDING_ACCOUNTS,
    params: { flexAcctKey: '7', vendor: 'Alegeus' },
  });
  const chat = createChatHandler(host);
  // The event name alone selects the topic and its code; the event's data is merged into the same
  // params.
  await chat.handle({ data: { claimNumber: '1' }, event: 'claim_denied_inquiry' });
  expect(host.linkTo).toHaveBeenLastCalledWith({
    action: AppUrl.CHATBOT,
    params: { claimNumber: '1', livePerson: true, topic: 'Claim Status and Inquiry', topicCode: 'CS' },
  });
  expect(shown).not.toHaveBeenCalled();

  // From here the host refuses every link. The chat and the sign-on must each reject and also show
  // a message, which makes two.
  host.canLinkTo.mockReturnValue(false);
  expect(chat.canHandle()).toBe(false);
  await expect(chat.handle({ event: 'claim_denied_inquiry' })).rejects.toThrow();
  await expect(createSsoHandler(host).handle({ type: 'OTHER', vendor: 'Nobody' })).rejects.toThrow();
  expect(shown).toHaveBeenCalledTimes(2);
  subscription.remove();
});

test('each system opens a file in its own way', async () => {
  const { fileSystem, permissions } = createFileOperations('ES');
  await fileSystem.writeFile('/downloads/a.pdf', 'AA==', 'base64');
  await fileSystem.actionViewIntent('/downloads/a.pdf', 'application/pdf');
  await expect(fileSystem.openDocument('/downloads/a.pdf')).rejects.toThrow('only available on iOS');
  // The system changes after the operations were created, which works because they check it at
  // each call.
  fakeDevice.os = 'ios';
  await fileSystem.openDocument('/downloads/a.pdf');
  await expect(fileSystem.actionViewIntent('/downloads/a.pdf', '')).rejects.toThrow('only available on Android');
  // One successful opening on each system. The two refused calls never reached the vendor's
  // module.
  expect(vendorCalls('files', 'open')).toHaveLength(2);

  fakeDevice.deniedPermissions = ['files'];
  await expect(permissions.requestStoragePermission()).resolves.toBe(false);
});

test('a child logger adds its bindings and writes to its transports too', () => {
  const logger = fakeLogger();
  const transport = { log: jest.fn(), logError: jest.fn() };
  // The first child adds only a transport and the second only a binding, so the result shows that
  // both are inherited.
  const child = createMicroAppLogger(logger).child({}, [transport]).child({ location: 'claimCard' });
  const error = new Error('refused');
  child.info('opened');
  child.error('failed', { error });
  expect(logger.error).toHaveBeenCalledWith('failed', { error, location: 'claimCard' });
  expect(transport.log).toHaveBeenCalledWith(
    'opened',
    expect.objectContaining({ level: 'info', location: 'claimCard' }),
  );
  // With an `Error` in the data, the transport gets that object through `logError` instead of the
  // message.
  expect(transport.logError).toHaveBeenCalledWith(error, expect.objectContaining({ level: 'error' }));
});
