/*
 * Builds the rows of a member list. Each account ID from getParticipantsList is joined with the
 * person's details, the report's participant entry and the latest pending membership change. The
 * finished rows then go with the search text and the comparer to findRowsByName, whose result is
 * returned.
 */
import CONST from '@src/constants/CONST';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {translateLocal} from '@src/libs/formats/Localize';
import {findRowsByName} from '@src/libs/reports/OptionListUtils';
import {getCurrentUserAccountID, getDisplayNameForParticipant, getParticipantsList} from '@src/libs/reports/ReportUtils';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';

interface MemberRowOptions {
    report: Report;
    /**
     * While this is undefined no one has details, so no rows are built.
     */
    people: PersonalDetailsList | undefined;
    reportMetadata: ReportMetadata | undefined;
    searchText: string;
    selectedIDs: ReadonlySet<number>;
    localeCompare: (one: string, other: string) => number;
}

/** The people of a chat by their names. Whoever is about to be removed can't be chosen any more. */
export function getMemberRows({report, people, reportMetadata, searchText, selectedIDs, localeCompare}: MemberRowOptions) {
    // flatMap lets one account ID give either a single row or, through an empty array, none.
    const rows = getParticipantsList(report, people, false, reportMetadata).flatMap((accountID) => {
        const details = people?.[accountID];
        if (!details) {
            return [];
        }
        const participant = report.participants?.[accountID];
        // The last entry for a person wins: an "add" followed by a "delete" for account 7 gives a
        // disabled row. Pending members carry their ID as a string, hence the String().
        const pendingMember = reportMetadata?.pendingChatMembers?.findLast((member) => member.accountID === String(accountID));
        const text = getDisplayNameForParticipant({accountID, personalDetailsData: people});
        // Formatted before it is compared with the name, so that a person shown by their login
        // doesn't get the same text twice.
        const login = formatPhoneNumber(details.login ?? '');
        return [
            {
                keyForList: String(accountID),
                accountID,
                text,
                alternateText: login === text ? '' : login,
                isSelected: selectedIDs.has(accountID),
                isDisabledCheckbox: accountID === getCurrentUserAccountID(),
                isDisabled: pendingMember?.pendingAction === 'delete' || !!details.isOptimisticPersonalDetail,
                badge: participant?.role === CONST.REPORT.ROLE.ADMIN ? translateLocal('common.admin') : undefined,
                pendingAction: pendingMember?.pendingAction ?? participant?.pendingAction,
                errors: pendingMember?.errors ?? participant?.errors,
                icons: [{source: details.avatarThumbnail || details.avatar, name: text, type: CONST.ICON_TYPE_AVATAR, id: accountID}],
            },
        ];
    });
    return findRowsByName(rows, searchText, localeCompare);
}

export type MemberRow = ReturnType<typeof getMemberRows>[number];
