import {expect} from 'vitest';
import type {RunningService} from '../service';

/** Fails the test in which the client has sent a command that the service has no handler for. */
export function expectNoUnhandledCommands(service: RunningService | undefined) {
    const unhandled = [...(service?.journal.unhandled ?? [])];
    service?.journal.unhandled.clear();
    expect(unhandled, 'commands that the local service does not know').toEqual([]);
}
