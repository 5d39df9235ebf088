// @vitest-environment node
import {expect, it} from 'vitest';
import {WRITE_COMMANDS} from '@src/constants/commands';
import type {ParametersOf} from '@src/types/commands';
import {callWith} from '../callWith';
import type {Call, Handlers} from '../Command';
import {allow, signedIn} from './index';

it('has the compiler refuse a mistyped or missing parameter, which would arrive as an empty text', () => {
    // @ts-expect-error The entry is not named.
    const sent: ParametersOf<typeof WRITE_COMMANDS.DELETE_COMMENT> = {reportID: '7'};
    const handlers: Handlers = {
        // @ts-expect-error The client writes "reportID".
        [WRITE_COMMANDS.DELETE_COMMENT]: allow(signedIn, ({text}: Call<'reportId'>) => ({message: text('reportId')})),
    };
    // At run time the misspelt name reads as an empty text without any complaint, which is why the
    // types have to catch it.
    expect(handlers[WRITE_COMMANDS.DELETE_COMMENT]?.run(callWith<string>({} as Call, {...sent}))).toEqual({message: ''});
});
