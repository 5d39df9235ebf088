// @vitest-environment node
import {expect, it} from 'vitest';
import {PLAIN_COMMANDS, READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import {handlers} from './index';

/** Names that the hosted service knows and this client never sends. */
const NEVER_SENT = [
    'ClearPolicyTags',
    'CompleteValetorCall',
    'CreateDigitalWallet',
    'CreateWorkspaceFromIOUPayment',
    'RequestAccountValidationLink',
    'RequestTaxExemption',
    'SetPassword',
    'SignInWithApple',
    'SignInWithGoogle',
    'UpdateGroupChatAvatar',
    'ValidateLogin',
];

it('answers every command that the client sends', () => {
    // `flatMap` also passes an index and the array, which `Object.values` ignores, so it can be
    // handed over directly.
    const commands = [WRITE_COMMANDS, READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, PLAIN_COMMANDS].flatMap<string>(Object.values);
    // Comparing the leftovers with an empty list, instead of checking a count, makes a failure
    // print the names that still need a handler.
    expect(commands.filter((name) => !handlers.has(name) && !NEVER_SENT.includes(name))).toEqual([]);
});
