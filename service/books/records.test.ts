import {expect, onTestFinished, test, vi} from 'vitest';
import {databaseTime, timeNow} from '../store/clock';
import type {World} from '../store/World';
import {dayBy} from './records';

test('asking a thousand times which day it is takes no moment away from the messages', () => {
    vi.useFakeTimers({now: Date.now() + 60_000});
    onTestFinished(() => void vi.useRealTimers());
    const world = {shared: () => ({})} as unknown as World;
    Array.from({length: 1000}, () => dayBy(world, 1));
    expect(timeNow()).toBe(databaseTime(Date.now()));
});
