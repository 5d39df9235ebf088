/*
 * Gathers the people and chats that can be picked for a new chat. Personal details and existing
 * direct chats are merged into one option list, which is then narrowed to the valid options. Group
 * chats and rooms are dropped before the list is built.
 */
import {useOptionList} from '@src/hooks/people/useOptionList';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getValidOptions} from '@src/libs/reports/OptionListUtils';
import type {OptionSet} from '@src/libs/reports/OptionListUtils';
import {isOneOnOneChat, isSelfDM} from '@src/libs/reports/ReportUtils';
import type {Reports} from '@src/libs/reports/ReportUtils';
import {useRule} from '@src/hooks/useRule';
import {getAllReports} from '@src/libs/reports/ReportUtils/store';

/** Chats with one person: a new chat with that person opens them. */
const pickDirectChats = (reports: Reports | undefined): Reports =>
    Object.fromEntries(Object.entries(reports ?? {}).filter(([, report]) => isOneOnOneChat(report) || isSelfDM(report)));

/** Everybody whom the user can write to. */
export function useChatOptions(): OptionSet {
    const consult = useRule();
    // Read from the report store through consult, not through useLodex as the two values below
    // are.
    const directChats = consult(() => pickDirectChats(getAllReports()));
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [betas] = useLodex(LODEXKEYS.BETAS);
    const options = useOptionList(personalDetails, directChats);
    // The chat with oneself is included but asked for separately from the rest.
    return consult(() =>
        getValidOptions(options, {
            betas,
            includeSelfDM: true,
            shouldSeparateSelfDMChat: true,
            showRBR: false,
            shouldBoldTitleByDefault: false,
        }),
    );
}
