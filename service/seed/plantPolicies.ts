/*
 * Writes workspaces: a personal one for each person, then the shared ones that the seed describes.
 * plantPolicy stores the shared part under the workspace's ID, in separate records for the
 * workspace, its categories and its tags, and adds the role and the active workspace to each
 * member's own data. People are found through the function that the caller hands in, so the seed
 * can go on using short names.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Change} from '../store/Change';
import {plantPersonalPolicy} from '../store/personalPolicy';
import type {SeedCompany, SeedPerson, SeedPolicy} from './format';

type FindPerson = (name: string) => SeedPerson;

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = LODEXKEYS.DARUZUZION;
const RATE_PER_MILE = 70;

function plantPolicy(change: Change, seed: SeedPolicy, person: FindPerson) {
    const {
        id,
        name,
        owner,
        admins,
        members,
        approver,
        currency,
        description,
        hasExpenseChats,
        categories,
        tagList,
        tags,
        settings = {},
    } = seed;
    const roleOf = (member: string) => (admins.includes(member) ? CONST.POLICY.ROLE.ADMIN : CONST.POLICY.ROLE.USER);
    // The role is left out of the type because it differs from person to person; the loop over the
    // members writes it into their own data.
    const policy: Omit<Policy, 'role'> = {
        id,
        name,
        type: CONST.POLICY.TYPE.TEAM,
        owner: person(owner).login,
        ownerAccountID: person(owner).accountID,
        outputCurrency: currency,
        avatarURL: '',
        description,
        isPolicyExpenseChatEnabled: hasExpenseChats,
        approvalMode: CONST.POLICY.APPROVAL_MODE.BASIC,
        approver: person(approver).login,
        autoReporting: true,
        autoReportingFrequency: CONST.POLICY.AUTO_REPORTING_FREQUENCIES.IMMEDIATE,
        harvesting: {enabled: false},
        fieldList: {[CONST.POLICY.FIELDS.FIELD_LIST_TITLE]: CONST.POLICY.DEFAULT_TITLE_FIELD},
        reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL,
        areCategoriesEnabled: true,
        areTagsEnabled: true,
        areWorkflowsEnabled: true,
        areDistanceRatesEnabled: true,
        defaultReimbursable: true,
        employeeList: Object.fromEntries(
            members.map((member) => {
                // Employees are keyed by login, so logins must differ. Everybody submits to the
                // one approver, who submits to himself or herself when listed as a member.
                const {login} = person(member);
                return [login, {email: login, role: roleOf(member), submitsTo: person(approver).login}];
            }),
        ),
        customUnits: {
            [`${id}-distance`]: {
                customUnitID: `${id}-distance`,
                name: CONST.CUSTOM_UNITS.NAME_DISTANCE,
                enabled: true,
                attributes: {unit: 'mi'},
                defaultCategory: 'Mileage',
                rates: {
                    [`${id}-rate`]: {
                        customUnitRateID: `${id}-rate`,
                        name: 'Default rate',
                        rate: RATE_PER_MILE,
                        currency,
                        enabled: true,
                    },
                },
            },
        },
    };
    change.set(`${POLICY}${id}`, policy);
    // Merged after the defaults are set, so that the seed's settings win over them.
    change.merge(`${POLICY}${id}`, settings);
    for (const member of members) {
        change.mergeOwn(person(member).accountID, `${POLICY}${id}`, {role: roleOf(member)});
        // Replaced with each workspace that is planted, so someone who belongs to several ends up
        // with the last one listed as active.
        change.setOwn(person(member).accountID, LODEXKEYS.NVP_ACTIVE_POLICY_ID, id);
    }
    // Keyed by name, so of two categories with the same name the later one stays.
    change.set(
        `${POLICY_CATEGORIES}${id}`,
        Object.fromEntries(categories.map(([category, glCode, enabled]) => [category, {name: category, enabled, 'GL Code': glCode}])),
    );
    const tagEntries = tags.map((tag) => [tag, {name: tag, enabled: true}]);
    change.set(`${POLICY_TAGS}${id}`, {
        [tagList]: {name: tagList, orderWeight: 0, required: false, tags: Object.fromEntries(tagEntries)},
    });
}

/** Writes the workspaces of a company, and one for each of its people. */
export function plantPolicies(change: Change, {people, policies}: SeedCompany, person: FindPerson) {
    Object.values(people).forEach((owner) => plantPersonalPolicy(change, owner));
    // The seed's order is kept, and it decides which workspace ends up as a member's active one.
    policies.forEach((policy) => plantPolicy(change, policy, person));
}
