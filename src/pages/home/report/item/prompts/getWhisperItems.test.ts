/*
 * Checks that who may answer a join request depends on the role in the workspace: an admin gets
 * accept and decline, an auditor gets nothing.
 */
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getWhisperItems} from './getWhisperItems';

test.each([
    ['admin', 2],
    ['auditor', 0],
] as const)('an %s of the workspace has %i answers to a request to join it', async (role, count) => {
    Lodex.init({keys: LODEXKEYS});
    // Awaited first, because getWhisperItems looks the role up through the report's policyID, 'A'.
    await Lodex.set('policy_A', {id: 'A', type: 'team', role} as Policy);
    const request = {reportActionID: '1', actionName: 'ACTIONABLEJOINREQUEST', originalMessage: {choice: ''}} as unknown as ReportAction;
    expect(getWhisperItems(request, {reportID: '1', policyID: 'A'})).toHaveLength(count);
});
