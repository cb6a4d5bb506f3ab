import {
  CustomError,
  getDcsErrorCode,
  getUIError,
  getUIErrorTexts,
  isErrorResponse,
  onNotFound,
  ServiceError,
  ServiceErrorType,
  TimeoutError,
  withTimeout,
  WrappingError,
} from '.';
import { delay } from '../utils';

test('a service error lists its description as fields, and the reserved entries apart', () => {
  const plain = new ServiceError({ message: 'x', status: 404, code: '404' });
  expect(Object.keys(plain)).toEqual(['message', 'status', 'code']);
  expect(plain[ServiceError.TYPE]).toBe(ServiceErrorType.UNKNOWN);
  expect(plain[ServiceError.BODY_STRING]).toBeUndefined();

  const dropped = new ServiceError({ [ServiceError.TYPE]: ServiceErrorType.CONNECTION, message: 'offline' });
  expect(dropped[ServiceError.TYPE]).toBe(ServiceErrorType.CONNECTION);
  expect(Object.keys(dropped)).toEqual(['message']);
});

test('an error body cannot change the class or the type of the message', () => {
  const error = new ServiceError(JSON.parse('{"__proto__": {}, "message": {"text": "no"}}'));
  expect(error).toBeInstanceOf(ServiceError);
  expect(error.message).toBe('unknown service error');
});

test('a wrapping error keeps its class and its cause', () => {
  class PlanError extends WrappingError {}
  const cause = new Error('boom');
  const error = new PlanError('PlanError', cause);
  expect([error instanceof PlanError, error instanceof CustomError, error instanceof ServiceError]).toEqual([
    true,
    true,
    false,
  ]);
  expect(error).toMatchObject({ message: 'PlanError: boom', cause });
  expect(new PlanError('PlanError', undefined).message).toBe('PlanError: unknown');
});

test('error bodies are recognised', () => {
  expect([{ code: 'E1' }, { code: '404' }].every(isErrorResponse)).toBe(true);
  const others = [{ code: 1 }, { code: '0' }, { code: '200' }, { code: 'Success' }, { code: '' }, [], 'code', null];
  expect(others.filter(isErrorResponse)).toEqual([]);
  expect(
    [
      { errors: [{ code: 'A' }] },
      { exceptions: [{ code: 'B' }] },
      { errors: [], exceptions: [{ code: 'B' }] },
      { errors: [{ code: 1 }] },
    ].map(getDcsErrorCode),
  ).toEqual(['A', 'B', undefined, undefined]);
});

test('a member is not shown the texts of an error body, but those that a service attached', () => {
  const data = { title: 'Internal Server Error', body: 'at line 12' };
  const error = new ServiceError({ [ServiceError.DATA]: data, ...data });
  expect(getUIErrorTexts(error)).toEqual({});
  expect(getUIErrorTexts(getUIError(error, { title: 'No letters' }))).toEqual({ title: 'No letters' });
});

test('only a 404 becomes an empty result', () => {
  expect(onNotFound([])(new ServiceError({ status: 404 }))).toEqual([]);
  expect(() => onNotFound([])(new ServiceError({ status: 500 }))).toThrow(ServiceError);
});

test('withTimeout warns and rejects only when the time runs out', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const limit = { name: 'probe', timeout: 10 };
  await expect(withTimeout(limit, async () => 'value')).resolves.toBe('value');
  await expect(withTimeout(limit, () => Promise.reject(new Error('own')))).rejects.toThrow('own');
  await delay(20);
  expect(warn).not.toHaveBeenCalled();

  await expect(withTimeout(limit, () => new Promise(() => {}))).rejects.toEqual(new TimeoutError(10));
  expect(warn).toHaveBeenCalledWith('probe timed out after 10 ms');
});
