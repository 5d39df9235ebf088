/*
 * Offers the user's chats in a list that can be searched, attaches the log to the one picked and
 * opens that chat. Personal details and reports become a list of options, which getValidOptions
 * narrows down and filterAndOrderOptions matches against the search term. The log plays no part in
 * any of this until share runs.
 */
import {useState} from 'react';
import Lodex from '@lodex';
import {useOwnCountryCode} from '@src/hooks/formats/useOwnCountryCode';
import {useLodex} from '@src/hooks/useLodex';
import {ChoiceListItem} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useOptionList} from '@src/hooks/people/useOptionList';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {addAttachmentWithComment} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {filterAndOrderOptions, getHeaderMessage, getValidOptions} from '@src/libs/reports/OptionListUtils';
import {SettingsPane} from '../SettingsPane';
import {createLogFile} from './logFile';

/** Sends the log to a chat, such as the one with whoever looks into the problem. */
export default function ShareLogPage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {timezone} = useCurrentUserPersonalDetails();
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [reports] = useLodex(LODEXKEYS.DARUZUZION.REPORT);
    const countryCode = useOwnCountryCode();
    const [searchTerm, setSearchTerm] = useState('');
    const list = useOptionList(personalDetails, reports);
    // Doesn't depend on the search term, so typing only concerns the filter that follows. Group
    // chats and the user's chat with themselves are let in, as a log may go to either.
    const options = consult(() =>
        getValidOptions(list, {
            includeMultipleParticipantReports: true,
            includeSelfDM: true,
            shouldBoldTitleByDefault: false,
        }),
    );
    const {recentReports} = consult(() => filterAndOrderOptions(options, searchTerm, countryCode));

    const share = (reportID: string) => {
        // Read at the moment of the press and not through useLodex, so new log lines don't render
        // the page again, and the file holds what is cached by then. With nothing cached, it is
        // made from an empty list.
        const file = createLogFile(Object.values(Lodex.getCached(LODEXKEYS.LOGS) ?? {}));
        // Not awaited: the user lands in the chat at once, while the attachment may still be on
        // its way.
        void addAttachmentWithComment(reportID, reportID, file, '', timezone);
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
    };
    // Options without a reportID are dropped, because share needs one and the row uses it as its
    // key: of three options with one lacking it, two rows remain. The back button leads to the
    // console page, where sharing starts.
    return (
        <SettingsPane
            testID="ShareLogPage"
            title={translate('initialSettingsPage.debugConsole.shareLog')}
            onBackButtonPress={() => Navigation.goBack(ROUTES.SETTINGS_CONSOLE)}
        >
            <SelectionListWithSections
                sections={[
                    {
                        data: recentReports.flatMap(({reportID, text, alternateText, icons}) =>
                            reportID ? {reportID, text, alternateText, icons, keyForList: reportID} : [],
                        ),
                    },
                ]}
                ListItem={ChoiceListItem}
                textInputLabel={translate('selectionList.nameEmailOrPhoneNumber')}
                textInputValue={searchTerm}
                onChangeText={setSearchTerm}
                headerMessage={consult(() => getHeaderMessage(recentReports.length > 0, false, searchTerm.trim(), countryCode))}
                onSelectRow={({reportID}) => share(reportID)}
                shouldSingleExecuteRowSelect
            />
        </SettingsPane>
    );
}
