/*
 * Merges four groups of card handlers into one table; the later group would win a shared command
 * name.
 */
import type {Handlers} from '../../Command';
import {alertHandlers} from './alerts';
import {companyCardHandlers} from './companyCards';
import {feedHandlers} from './feeds';
import {ownCardHandlers} from './own';

export const cardHandlers: Handlers = {
    ...alertHandlers,
    ...ownCardHandlers,
    ...feedHandlers,
    ...companyCardHandlers,
};
