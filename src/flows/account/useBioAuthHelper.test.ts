/*
 * Plays short stories of phone events against showBioAuthPrompt, then checks its result and how
 * often the phone was asked. The words of a story are looked up in the steps table and run in
 * order, with a pause before each so that pending promises can move on. The mocked prompt stores
 * its resolver in the shared answer variable, so a step must answer only after a prompt has
 * opened.
 */
import { turn } from '../../native/appState/forTests';
import * as biometrics from '../../native/biometrics';
import { appStart } from '../../start/appStart';
import { useBioAuthHelper } from './useBioAuthHelper';

jest.mock('../../native/appState', () => require('../../native/appState/forTests'));

// biome-ignore lint/correctness/useHookAtTopLevel: it only hands out functions
const { showBioAuthPrompt } = useBioAuthHelper();
const ask = jest.spyOn(biometrics, 'prompt');
const pass = () => new Promise((resolve) => setTimeout(resolve, 20));
let answer: (isRecognised: boolean | null) => void;

const steps: Record<string, () => unknown> = {
  leave: () => turn('background'),
  return: () => turn('active'),
  lock: () => appStart.startAgain(),
  recognise: () => answer(true),
  cancel: () => answer(false),
  /** The phone closes the prompt, such as for a call. */
  interrupt: () => answer(null),
};

// Columns: story, expected result, number of prompts. In 'leave interrupt lock return' the null
// answer leads to a second attempt, which waits for the front, finds another start and never asks:
// the count stays 1.
test.each([
  ['recognise', true, 1],
  ['cancel', false, 1],
  ['leave interrupt return recognise', true, 2],
  ['leave interrupt return cancel', false, 2],
  ['interrupt interrupt', false, 2],
  ['leave interrupt lock return', false, 1],
  ['lock recognise', false, 1],
])('%s: %s', async (story, isUnlocked, prompts) => {
  ask.mockReset().mockImplementation(
    () =>
      new Promise((resolve) => {
        answer = resolve as typeof answer;
      }),
  );
  turn('background');
  const result = showBioAuthPrompt();
  await pass();
  expect(ask).not.toHaveBeenCalled(); // iPhones refuse in the background
  turn('active');
  for (const step of story.split(' ')) {
    await pass();
    steps[step]();
  }
  expect(await result).toBe(isUnlocked);
  expect(ask).toHaveBeenCalledTimes(prompts);
});
