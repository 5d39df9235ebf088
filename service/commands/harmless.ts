import {PLAIN_COMMANDS, READ_COMMANDS} from '@src/constants/commands';
import {allow, anybody, signedIn} from '../access';
import type {Handlers} from '../Command';

const REPORTS = [PLAIN_COMMANDS.LOG, READ_COMMANDS.GRAPHITE, READ_COMMANDS.SEND_PERFORMANCE_TIMING];

/** What these pages show has come with the app's start, and is kept up to date since. */
const PAGE_READS = [READ_COMMANDS.OPEN_SECURITY_SETTINGS_PAGE];

/** Commands that rightly change nothing and give nothing. Any other without a handler is refused. */
export const harmlessHandlers: Handlers = Object.fromEntries([
    ...REPORTS.map((command) => [command, allow(anybody, () => {})]),
    ...PAGE_READS.map((command) => [command, allow(signedIn, () => {})]),
]);
