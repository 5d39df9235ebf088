/*
 * Checks that reading days leaves the clock for new entries alone, and that a tag's code follows
 * the level above it.
 */
import {expect, onTestFinished, test, vi} from 'vitest';
import {comment} from '../chats/chats';
import {databaseTime, timeNow} from '../store/clock';
import type {World} from '../store/World';
import {dayBy, tagCodeAt} from './records';

test('asking a thousand times which day it is, or planting as many old messages, takes no moment away from new ones', () => {
    // Fake time stands still, so a moment used up by the calls below would show in `timeNow()`.
    vi.useFakeTimers({now: Date.now() + 60_000});
    onTestFinished(() => void vi.useRealTimers());
    const world = {shared: () => ({})} as unknown as World;
    Array.from({length: 1000}, () => [dayBy(world, 1), comment(world, 1, '', {created: databaseTime(0)})]);
    expect(timeNow()).toBe(databaseTime(Date.now()));
});

test('a tag has the code that it has below a client, and none of another client where that one has gone', () => {
    const below = {enabled: true, parentTags: ['Acme', 'Borg']};
    const tags = {
        General: {...below, name: 'General', 'GL Code': '2', parentCodes: ['1', '2']},
        Travel: {...below, name: 'Travel', 'GL Code': '7', parentCodes: ['7', '7']},
    };
    const lists = ['Client', 'Matter'].map((name, orderWeight) => ({name, orderWeight, required: true, tags}));
    const codesBelow = (client: string) => Object.keys(tags).map((name) => tagCodeAt(lists, [client, name], 1));
    // Acme is at place 0 of `parentTags`, Borg at 1. Gone gives -1: General's codes 1 and 2
    // differ, so it gets none, while Travel has 7 under both and keeps it.
    expect(['Acme', 'Borg', 'Gone'].map(codesBelow)).toEqual([
        ['1', '7'],
        ['2', '7'],
        ['', '7'],
    ]);
});
