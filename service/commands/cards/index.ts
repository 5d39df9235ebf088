import {READ_COMMANDS} from '@src/constants/commands';
import {adminOf, allow} from '../../access';
import type {Handlers} from '../../Command';
import {alertHandlers} from './alerts';
import {ownCardHandlers} from './own';
import {sendFund} from './records';

export const cardHandlers: Handlers = {
    ...alertHandlers,
    ...ownCardHandlers,
    [READ_COMMANDS.OPEN_POLICY_COMPANY_CARDS_PAGE]: allow(adminOf(), sendFund),
};
