/*
 * Maps the columns of a sheet to member fields and decides whether the import can be sent at once.
 * The pane checks the cells against the roles listed here and then passes rows to send, which
 * turns their cells into logins and roles. If each row has a role or names an existing member, the
 * import goes out. Otherwise the members are stored and the confirmation page takes over.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {importPolicyMembers, setImportedSpreadsheetMemberData} from '@src/libs/actions/workspaces';
import {getOwnCountryCode} from '@src/libs/formats/LocalePhoneNumber';
import Navigation from '@src/libs/Navigation/Navigation';
import {getPhoneLogin, validateNumber} from '@src/libs/people/LoginUtils';
import {isPolicyMember} from '@src/libs/workspaces/PolicyUtils';
import {readRole} from '@src/libs/workspaces/SpreadsheetUtils';
import type {SheetRow} from '@src/libs/workspaces/SpreadsheetUtils';
import {ImportedColumnsPane} from './ImportedColumnsPane';

/**
 * These values serve as the column roles below, and the rows are read by the fields email, role,
 * submitTo and approveTo.
 */
const {EMAIL, ROLE, SUBMIT_TO, APPROVE_TO} = CONST.CSV_IMPORT_COLUMNS;

/** As the workspace lists its members, so that one with a phone number is not taken for a newcomer. A spreadsheet may have dropped its plus. */
const loginOf = (cell = '') => (Str.isValidEmail(cell) ? cell.toLowerCase() : validateNumber(getPhoneLogin(cell, getOwnCountryCode())));

/**
 * Checks with the same function that later makes the login, so a cell that passes here also yields
 * a login when the rows are sent.
 */
const isValid = (cell: string) => !!loginOf(cell);

/** Turns the columns of a sheet into members. Where it gives newcomers no roles, the user is asked for one. */
function ImportedMembersPage() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const send = (rows: SheetRow[]) => {
        // An optional column that was not mapped leaves its cell undefined. The role is then read
        // from an empty string, while loginOf falls back to one itself.
        const members = rows.map(({email, role, submitTo, approveTo}) => ({
            email: loginOf(email),
            role: readRole(role ?? ''),
            submitsTo: loginOf(submitTo),
            forwardsTo: loginOf(approveTo),
        }));
        // A single newcomer without a readable role is enough to hold back the whole list;
        // existing members may lack one.
        if (members.every(({email, role}) => !!role || isPolicyMember(policy, email))) {
            importPolicyMembers(policyID, members);
            return true;
        }
        // Stored before navigating, because the confirmation page reads its members from there and
        // is blocked by an empty list.
        setImportedSpreadsheetMemberData(members);
        Navigation.navigate(ROUTES.WORKSPACE_MEMBERS_IMPORTED_CONFIRMATION.getRoute(policyID));
        // Nothing was sent, so the button of this page must not wait for an answer.
        return false;
    };
    return (
        <ImportedColumnsPane
            testID="ImportedMembersPage"
            title={translate('workspace.people.importMembers')}
            backButtonRoute={ROUTES.WORKSPACE_MEMBERS_IMPORT.getRoute(policyID)}
            listRoute={ROUTES.WORKSPACE_MEMBERS.getRoute(policyID)}
            learnMoreLink={CONST.IMPORT_SPREADSHEET.MEMBERS_ARTICLE_LINK}
            columnRoles={[
                {value: EMAIL, text: translate('common.email'), isRequired: true, isValid},
                {value: ROLE, text: translate('common.role'), isValid: (cell) => !!readRole(cell)},
                {value: SUBMIT_TO, text: translate('spreadsheet.roles.submitTo'), exportedAs: 'Submits to', isValid},
                {value: APPROVE_TO, text: translate('spreadsheet.roles.approveTo'), exportedAs: 'Forwards to', isValid},
            ]}
            onImport={send}
        />
    );
}

export default withAccountGuard(ImportedMembersPage);
