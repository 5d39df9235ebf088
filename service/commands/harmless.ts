import {PLAIN_COMMANDS, READ_COMMANDS} from '@src/constants/commands';
import {allow, anybody} from '../access';
import type {Handlers} from '../Command';

const REPORTS = [PLAIN_COMMANDS.LOG, READ_COMMANDS.GRAPHITE, READ_COMMANDS.SEND_PERFORMANCE_TIMING];

/** Commands that rightly change nothing and give nothing. Any other without a handler is refused. */
export const harmlessHandlers: Handlers = Object.fromEntries(REPORTS.map((command) => [command, allow(anybody, () => {})]));
