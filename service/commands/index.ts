import type {Handlers} from '../Command';
import {appHandlers} from './app';
import {signInHandlers} from './signIn';

/** Commands that anybody may send. */
export const openHandlers: Handlers = signInHandlers;

/** Commands that need a session. */
export const handlers: Handlers = {...appHandlers};
