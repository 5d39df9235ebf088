/*
 * Joins the handlers for programmes, admins and holders into one table for cardHandlers.
 */
import type {Handlers} from '../../../Command';
import {holdingHandlers} from './holding';
import {managingHandlers} from './managing';
import {programmeHandlers} from './programme';

export const ownCardHandlers: Handlers = {...programmeHandlers, ...managingHandlers, ...holdingHandlers};
