import { useEffect, useEffectEvent, useState } from 'react';
import { untilReset } from '../../base/untilReset';
import type { ErrorResponse, Result } from '../../models/SDKModels';
import { useOnOpen } from '../hooks/useOnOpen';

export type ConfirmedSwitchOptions = {
  /** The owner's copy of the setting. */
  initialValue: boolean;
  /** Tells the owner the new position at once, and the old one again when the change fails. */
  setInitialValue: (isOn: boolean) => void;
  /** Reads the setting from where it is kept; null when it can't be read. */
  fetchFn: () => Promise<boolean | null>;
  /** Changes the setting. */
  toggleFn: (isOn: boolean) => Promise<Result<unknown, ErrorResponse | undefined>>;
  /** Told the position once it is confirmed. */
  setFn?: (isOn: boolean) => void;
};

const PAUSE = 5000;

/** A setting that counts as changed only when it reads so. Its position is null until it was read for the first time. */
export function useConfirmedSwitch(options: ConfirmedSwitchOptions) {
  const { initialValue, setInitialValue, fetchFn, toggleFn, setFn } = options;
  const [position, setPosition] = useState<boolean | null>(null);
  const [isChanging, setIsChanging] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);
  const [change] = useState(untilReset); // drops responses requested before the last flip

  async function read() {
    const isSame = change.begin();
    const value = await fetchFn().catch(() => null);
    if (!isSame() || value === null || value === position) return;
    setPosition(value);
    setFailure(null);
    if (!isChanging) return;
    change.reset();
    setIsChanging(false);
    setFn?.(value);
  }

  useOnOpen(read);
  useEffect(() => change.reset, [change]);

  // The owner's copy differs while an earlier change, made before this switch was there, is not in effect yet.
  const isSettled = position !== null && !isChanging && initialValue === position;
  const readAgain = useEffectEvent(read);
  useEffect(() => {
    if (isSettled && !failure) return; // after a lost response the change may still take effect
    const timer = setInterval(() => readAgain(), PAUSE);
    return () => clearInterval(timer);
  }, [isSettled, failure]);

  async function flip(isOn: boolean) {
    change.reset();
    const isSame = change.begin();
    setFailure(null);
    setIsChanging(true);
    setInitialValue(isOn);
    const result = await toggleFn(isOn);
    if (!isSame() || result.isOk()) return;
    change.reset();
    setIsChanging(false);
    setInitialValue(!isOn);
    setFailure(result.getFailure()?.message ?? null);
  }

  return { position, failure, flip, isWaiting: !isSettled };
}
