import {expect, test} from 'vitest';
import Lodex, {mergeUpdate} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {registerReportNameFormula, updateWithReportNames} from './optimisticReportNames';

test('a change that a name formula reads brings the new names along', async () => {
    Lodex.init({keys: LODEXKEYS});
    const report = {reportID: '1', policyID: 'A', type: 'expense', stateNum: 0, reportName: 'Old in Studio'} as const;
    await Lodex.multiSet({
        betas: ['customReportNames'],
        policy_A: {name: 'Studio'},
        report_1: report,
        report_2: {...report, reportID: '2', stateNum: 3},
        report_3: {...report, reportID: '3', policyID: 'B'},
        transactions_5: {transactionID: '5', reportID: '1'},
    });
    registerReportNameFormula({
        // `policy_B` is not stored, so reports of that workspace have no formula.
        getFormula: (policy) => (policy ? '{report:merchant} in {report:policyname}' : undefined),
        parse: () => [{type: 'report'}],
        compute: (_formula, {policy, transaction}) => `${transaction?.merchant ?? 'Old'} in ${policy?.name}`,
        isValidReportType: (type) => type === 'expense',
        isArchived: () => false,
    });
    const rename = mergeUpdate('policy_A', {name: 'Workshop'});
    // Only `report_1` follows: `report_2` is past the approved state and `report_3` belongs to
    // another workspace.
    expect(updateWithReportNames([rename])).toEqual([rename, mergeUpdate('report_1', {reportName: 'Old in Workshop'})]);
    const spend = mergeUpdate('transactions_5', {merchant: 'Ferry'});
    expect(updateWithReportNames([spend])).toEqual([spend, mergeUpdate('report_1', {reportName: 'Ferry in Studio'})]);
    // The formula is run, but gives "Old in Studio", the name already stored, so no rename is
    // added.
    expect(updateWithReportNames([mergeUpdate('report_1', {stateNum: 1})])).toHaveLength(1);
});
