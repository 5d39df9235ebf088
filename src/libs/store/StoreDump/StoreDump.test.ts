/*
 * Runs maskLodexState over one made-up dump, once with masking and once without, and searches the
 * serialized result for telltale strings; a separate table exercises transformNumericKeysToArray.
 * The dump plants the same few words in many kinds of record, so a leak through one path shows up
 * as a substring. The masked run also checks that roles and links between records survive.
 */
import {expect, it} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {maskLodexState, transformNumericKeysToArray} from '.';

const ILSE = 'ilse@harborandpine.studio';
/**
 * `very-secret` marks what must be gone in both modes. The address stands as a value, as a
 * property name and inside a sentence, which take different branches of the masking.
 */
const dump = {
    [LODEXKEYS.SESSION]: {email: ILSE, authToken: 'very-secret', accountID: 5101},
    [LODEXKEYS.PRIVATE_PERSONAL_DETAILS]: {dob: '1987-04-12', addresses: [{street: 'Bryggen 7', country: 'NO'}]},
    [LODEXKEYS.PERSONAL_DETAILS_LIST]: {5101: {accountID: 5101, login: ILSE, displayName: 'Ilse Brandt'}},
    [LODEXKEYS.ACTIVATED_CARD_PIN]: 'very-secret',
    [LODEXKEYS.MAPBOX_ACCESS_TOKEN]: {token: 'very-secret'},
    [LODEXKEYS.PERSISTED_REQUESTS]: [{command: 'AddComment', data: {reportComment: 'a surprise'}}],
    [LODEXKEYS.LODEX_UPDATES_FROM_SERVER]: {updates: [{data: [{key: 'private_personalDetails', value: {legalFirstName: 'Ilse Brandt'}}]}]},
    [`${LODEXKEYS.DARUZUZION.IMPORTED_SPREADSHEET}1`]: {data: [['Name', 'a surprise']], fileName: 'Lund.csv'},
    [`${LODEXKEYS.DARUZUZION.IMPORTED_SPREADSHEET_MEMBER_DATA}1`]: [{email: '+4712345', role: 'admin'}],
    reportDraftComment_1: 'another surprise',
    workspaceInviteMessageDraft_1: 'Join for a surprise',
    [LODEXKEYS.CUSTOM_STATUS_DRAFT]: {text: 'Planning a surprise'},
    [LODEXKEYS.TASK]: {title: 'Bake a surprise'},
    report_2: {privateNotes: {5101: {note: 'a surprise'}}, fieldList: {text_title: {value: 'Lund'}}},
    policy_1: {name: 'Brandt & Co', type: 'team', employeeList: {[ILSE]: {role: 'admin', email: ILSE}}},
    report_1: {total: -12345, reportName: 'Trip to Lund', participants: {5101: {role: 'admin'}}},
    nvp_recentWaypoints: [{address: 'Bryggen 7', lat: 60.12345}],
    reportActions_1: {
        8: {originalMessage: {comment: 'a surprise', oldMerchant: 'Lund', oldAmount: 12345}},
        7: {
            actionName: 'ADDCOMMENT',
            created: '2024-05-01 10:00:00.000',
            message: [{type: 'COMMENT', text: `Write to ${ILSE} about the surprise`, html: 'the <b>surprise</b>'}],
        },
    },
};

it('hides who, where and how much in a dump, and keeps what tells how the client works', () => {
    const masked = maskLodexState(dump, true);
    const text = JSON.stringify(masked);
    // The search runs on the JSON text, so an address left as a property name in `employeeList`
    // would fail it too.
    for (const hidden of ['very-secret', 'ilse', 'Brandt', 'Bryggen', '1987', '12345', 'Lund', 'surprise']) {
        expect(text).not.toContain(hidden);
    }
    // The replacement is read from the result because its number depends on the order in which
    // addresses are met. Finding it again as login and employee key proves that these records
    // share one table.
    const {email} = masked[LODEXKEYS.SESSION] as {email: string};
    expect(masked).toMatchObject({
        [LODEXKEYS.PERSONAL_DETAILS_LIST]: {5101: {accountID: 5101, login: email}},
        policy_1: {type: 'team', employeeList: {[email]: {role: 'admin'}}},
        report_1: {participants: {5101: {role: 'admin'}}},
        reportActions_1: {7: {actionName: 'ADDCOMMENT', created: '2024-05-01 10:00:00.000', message: [{type: 'COMMENT'}]}},
    });
});

it('leaves the rest readable for who asks for that, but never a token', () => {
    const text = JSON.stringify(maskLodexState(dump, false));
    expect(text).toContain('Bryggen 7');
    expect(text).not.toContain('very-secret');
});

// Keys must count up from 0 without a gap: {1, 2} stays a record, and so does the empty one.
// Nested records are converted too, so {0: {0: 5}} gives [[5]].
it.each([
    [{0: 'a', 1: 'b'}, ['a', 'b']],
    [
        {1: 'a', 2: 'b'},
        {1: 'a', 2: 'b'},
    ],
    [{0: {0: 5}}, [[5]]],
    [{}, {}],
    [{list: {0: {}, 1: null}}, {list: [{}, null]}],
])('reads %j as %j', (written, read) => expect(transformNumericKeysToArray(written)).toEqual(read));
