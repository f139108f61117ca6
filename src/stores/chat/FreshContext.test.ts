import { Actioner, keyDefs } from '../../base/Actioner';
import { localStorageService as storage } from '../../client/localStorageService';
import { SDKContext } from '../../client/SDKContext';
import { ErrorResponse, Failure, Success } from '../../models/SDKModels';
import { untilAppReset } from '../untilAppReset';
import { FreshChatPageHistory } from './FreshChatPageHistory';
import { CHAT_AVAILABLE, CHAT_ERROR, CHAT_LOADING, FreshContext } from './FreshContext';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables whose names
 * start with "mock". Statuses are used up from the front; an empty list answers TOKEN_INVALID.
 */
let mockStatuses: string[] = [];
const mockSent = jest.fn();
jest.mock('../../native/chat', () => ({
  getUserId: async () => 'installation',
  getUnreadCount: async () => ({ count: 3, status: true }),
  getUserTokenStatus: async () => {
    mockSent('status?');
    return mockStatuses.shift() ?? 'TOKEN_INVALID';
  },
  setUser: (token: string) => mockSent('user', token),
  setUserProperties: () => {},
  resetUser: () => {},
  close: () => {},
  trackEvent: (_: string, { page, time }: Record<string, string>) => mockSent(page, time),
  showConversations: () => mockSent('conversations'),
}));

const chat = () => FreshContext.getState();
const sent = (call: string) => mockSent.mock.calls.filter(([name]) => name === call).length;
const answerWith = (getFreshchatToken: () => Promise<any>) => {
  const { clientRef } = SDKContext.getState();
  clientRef.current = { ...clientRef.current, getFreshchatToken };
};

beforeEach(() => {
  // Months count from 0, so this is March 3rd, local time, as the page history test expects it.
  jest.useFakeTimers({ now: new Date(2026, 2, 3, 14, 5, 9) });
  mockSent.mockClear();
  answerWith(async () => Success({ token: 'chat-token' }));
});
afterEach(() => {
  // The store outlives a test; this also cancels screens still waiting to open.
  chat().resetState();
  Actioner.removeAllListener();
  jest.useRealTimers();
});

// The status is asked once at once, then up to five times a second apart: three NOT_YET make 1 + 3
// = 4 questions, and a token that is never valid makes 1 + 5 = 6.
it.each([
  ['at once', ['TOKEN_VALID'], 1, CHAT_AVAILABLE],
  ['after a while', ['NOT_YET', 'NOT_YET', 'NOT_YET', 'TOKEN_VALID'], 4, CHAT_AVAILABLE],
  ['never', [], 6, CHAT_ERROR],
])('tells whether the chat service takes the customer: %s', async (_, statuses, questions, chatStatus) => {
  mockStatuses = statuses;
  expect(chat().chatStatus).toBe(CHAT_ERROR);
  const identification = chat().setUserWithIdToken();
  expect(chat().chatStatus).toBe(CHAT_LOADING);
  await identification;
  // The rechecks go on after `setUserWithIdToken` has resolved, so they need time of their own.
  await jest.advanceTimersByTimeAsync(20000);
  expect(sent('status?')).toBe(questions);
  expect(chat()).toMatchObject({ chatStatus, unreadCount: 3 });
});

it.each([
  ['the help in place of a conversation', () => {}, true],
  ['nothing any more once the lock has closed the chat', () => chat().closeChat(), false],
  ['nothing any more once the customer has closed the help', () => chat().hideChatModal(), false],
])('opens without a token %s', async (_, meanwhile, showChatModal) => {
  // `meanwhile` runs while the token is being asked for, after `showConversations` has noted that
  // its screen is wanted.
  answerWith(async () => {
    meanwhile();
    return Failure(new ErrorResponse('No', 500, ''));
  });
  await chat().showConversations();
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent('conversations')).toBe(0);
  expect(chat()).toMatchObject({ chatStatus: CHAT_ERROR, showChatModal });
});

it('opens no screen that was on its way when the lock closed the chat', async () => {
  const opening = Promise.all([chat().showConversations(), chat().showConversations(false)]);
  // Both calls have run up to their first await by now, so closing cancels them before their wait
  // is over.
  chat().closeChat();
  await jest.advanceTimersByTimeAsync(400);
  await opening;
  expect(sent('conversations')).toBe(0);
});

it('opens no conversation over a locked app', async () => {
  await storage.setIsLocked(true);
  const opening = chat().showConversations();
  await jest.advanceTimersByTimeAsync(400);
  await opening;
  // `resetState` leaves the lock alone, and a lock left on would keep later tests from opening a
  // conversation.
  await storage.setIsLocked(false);
  expect(sent('conversations')).toBe(0);
});

it('does not name a customer who has left meanwhile', async () => {
  const identification = chat().setUserWithIdToken();
  // The token is still on its way here; its answer then belongs to an earlier customer and must
  // not reach `setUser`.
  untilAppReset.reset();
  chat().resetState();
  await identification;
  expect(sent('user')).toBe(0);
});

it('shows support the last six pages, once', async () => {
  FreshChatPageHistory.start();
  for (let page = 1; page <= 7; page += 1) Actioner.trigger(keyDefs.NAVIGATE, { routeName: `Page${page}` });
  // The first `send` empties the list before the second reads it, so no page arrives twice. Page1
  // has already given way to the seventh visit.
  const opening = Promise.all([chat().showConversations(false), chat().showConversations(false)]);
  await jest.advanceTimersByTimeAsync(400);
  await opening;
  const pages = mockSent.mock.calls.filter(([name]) => name.startsWith('Page'));
  expect(pages).toEqual([2, 3, 4, 5, 6, 7].map((page) => [`Page${page}`, '2:05:09 pm, Mar 3rd']));
});
