// @vitest-environment node
import {expect, it, onTestFinished} from 'vitest';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {policyOf} from '../../books';
import {startService} from '../../index';
import {fieldsAt, textOf} from '../../store/records';
import {TestClient} from '../../TestClient';

const {TYPE} = CONST.REPORT.ACTIONS;
const MIRA = 'mira@lumenprint.example';
const ILSES_WORKSPACE_CHAT = '4100000000000005';
const ROOM = '4100000000000002';

async function mentionMira(login: string, reportID: string) {
    const service = await startService({quiet: true});
    onTestFinished(() => service.stop());
    const {world} = service;
    const author = await TestClient.signIn(service, login);
    await author.send('AddComment', {reportID, reportActionID: '901', reportComment: `<mention-user>@${MIRA}</mention-user>`});
    const answer = async (actionName: string, resolution: string) => {
        const entries = Object.values(fieldsAt(world.shared(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`)));
        const reportActionID = textOf(fieldsAt(entries.find((entry) => fieldsAt(entry).actionName === actionName)).reportActionID);
        return (await author.send('ResolveActionableMentionWhisper', {reportActionID, resolution})).jsonCode;
    };
    return {answer, readMembership: () => policyOf(world, textOf(world.report(reportID)?.policyID))?.employeeList?.[MIRA]};
}

it('makes somebody a member whom an admin invites to submit expenses, and says so once', async () => {
    const {answer, readMembership} = await mentionMira('ilse@harborandpine.studio', ILSES_WORKSPACE_CHAT);
    expect(await answer(TYPE.ACTIONABLE_MENTION_WHISPER, 'inviteToSubmitExpense')).toBe(200);
    expect(readMembership()).toMatchObject({role: 'user'});
    expect(await answer(TYPE.ACTIONABLE_MENTION_INVITE_TO_SUBMIT_EXPENSE_CONFIRM_WHISPER, 'done')).toBe(200);
    expect(await answer(TYPE.ACTIONABLE_MENTION_WHISPER, 'inviteToSubmitExpense')).not.toBe(200);
});

it('lets a plain member invite to a room, but not to the workspace', async () => {
    const {answer, readMembership} = await mentionMira('priya@harborandpine.studio', ROOM);
    expect(await answer(TYPE.ACTIONABLE_MENTION_WHISPER, 'inviteToSubmitExpense')).not.toBe(200);
    expect(readMembership()).toBeUndefined();
    expect(await answer(TYPE.ACTIONABLE_MENTION_WHISPER, 'invited')).toBe(200);
});
