/*
 * Joins the handlers for connecting and for settings into one table of accounting commands.
 */
import type {Handlers} from '../../Command';
import {connectingHandlers} from './connecting';
import {settingHandlers} from './settings';

export {authorizationPages} from './connecting';
export {startSyncRunner} from './syncing';

export const accountingHandlers: Handlers = {...connectingHandlers, ...settingHandlers};
