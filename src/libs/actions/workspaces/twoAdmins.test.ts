// @vitest-environment node
import {assert, beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {getDistanceRateCustomUnit, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import * as actions from '.';
import {TestClient} from '../../../../service/TestClient';
import {getService, ILSE, loginOf, startSignedInClient, untilAnswered} from '../../../../tests/signedInClient';
import {leavesOf} from '../../../../tests/storeLeaves';

const ID = '7A10C0FFEE0D1E01';

beforeAll(async () => (await startSignedInClient()).stop);

const unit = () => getDistanceRateCustomUnit(getPolicy(ID)) ?? assert.fail();

test.each<[string, `policy${string}`, () => void, string, () => object]>([
    [
        'a tag that was renamed',
        `policyTags_${ID}`,
        () => actions.renamePolicyTagList(ID, 'Project', 'Job'),
        'RenamePolicyTag',
        () => ({tagListIndex: 0, oldName: 'Studio', newName: 'Atelier'}),
    ],
    [
        'the limit of a category',
        `policyCategories_${ID}`,
        () => actions.renamePolicyCategory(ID, 'Lodging', 'Hotels'),
        'SetPolicyCategoryMaxAmount',
        () => ({categoryName: 'Lodging', maxExpenseAmount: '', expenseLimitType: 'expense'}),
    ],
    [
        'the unit of distances',
        `policy_${ID}`,
        () => actions.enableDistanceRequestTax(ID, unit().name, unit().customUnitID, {...unit().attributes, taxEnabled: true}),
        'SetPolicyDistanceRatesUnit',
        () => ({customUnit: JSON.stringify({...unit(), attributes: {unit: 'km'}})}),
    ],
    [
        'who approves instead of a member who goes',
        `policy_${ID}`,
        () => actions.removeMembers(ID, [loginOf('priya')]),
        'UpdateWorkspaceApproval',
        () => ({employees: JSON.stringify([{email: loginOf('amelie'), submitsTo: loginOf('tomas')}])}),
    ],
    [
        'the category that drives begin with',
        `policy_${ID}`,
        () => actions.renamePolicyCategory(ID, 'Mileage', 'Drives'),
        'SetCustomUnitDefaultCategory',
        () => ({customUnitID: unit().customUnitID, category: 'Software'}),
    ],
])(
    'what one admin changes offline brings back nothing that another has changed meanwhile: %s',
    async (_, key, change, command, getChange) => {
        actions.setPolicyCategoryMaxAmount(ID, 'Lodging', '200', 'expense');
        await untilAnswered();
        const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
        await setIsOffline(true);
        change();
        expect((await tomas.send(command, {policyID: ID, ...getChange()})).jsonCode).toBe(200);
        await setIsOffline(false);
        await untilAnswered();
        const [shown, stored] = [Lodex.getCached(key as never), getService().record(ILSE.login, key)];
        expect(leavesOf(new Map([[key, shown]]))).toEqual(leavesOf(new Map([[key, stored]])));
    },
);
