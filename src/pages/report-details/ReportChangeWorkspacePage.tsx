/*
 * Lets the user move an expense report to another workspace. The stored workspaces are narrowed to
 * those that can be shown and can take the report, then sorted by name and filtered by the search
 * text. Choosing one leaves the page and starts the move. A not-found view replaces the list when
 * the report is not a money request report or its workspace may not be changed, and a loading
 * indicator does so while the app's data is still coming in.
 */
import {useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ChoiceListItem, SelectionList} from '@src/components/lists/SelectionList';
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {canMoveReportTo, changeReportWorkspace} from '@src/libs/actions/reports/changeReportWorkspace';
import Navigation from '@src/libs/Navigation/Navigation';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import {canEditReportPolicy, isMoneyRequestReport} from '@src/libs/reports/ReportUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/**
 * A type guard, so the filter that uses it yields Policy without undefined entries. It drops
 * personal workspaces, those being deleted, those the user is still waiting to join and entries
 * without an ID.
 */
const isShown = (policy: Policy | undefined): policy is Policy =>
    !!policy?.id && policy.type !== CONST.POLICY.TYPE.PERSONAL && policy.pendingAction !== 'delete' && !policy.isJoinRequestPending;

/** Hands a report to another workspace. */
function ReportChangeWorkspacePage({report, policy: currentPolicy, backTo}: ReportPageProps) {
    const {translate, localeCompare} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    const [policies] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    const [isLoadingApp] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const [searchText, setSearchText] = useState('');
    // The report's present workspace is kept even if canMoveReportTo would refuse it. Without that
    // exception the list could lack its selected row and the one that initiallyFocusedItemKey
    // points at.
    const rows = consult(() =>
        Object.values(policies ?? {})
            .filter(isShown)
            .filter((policy) => policy.id === report.policyID || canMoveReportTo(report, policy)),
    )
        .map((policy) => ({
            policy,
            keyForList: policy.id,
            text: policy.name,
            isSelected: policy.id === report.policyID,
            icons: [{source: policy.avatarURL, name: policy.name, type: CONST.ICON_TYPE_WORKSPACE, id: policy.id}],
        }))
        .toSorted((one, other) => localeCompare(one.text, other.text));
    // Counts the rows before the search, so the field stays in place when typing leaves only a few
    // matches or none.
    const hasSearch = rows.length >= CONST.STANDARD_LIST_ITEM_LIMIT;
    // Matches on the workspace name alone and works on sorted rows. The text is local state, so it
    // starts out blank each time the page is mounted.
    const found = tokenizedSearch(rows, searchText, ({text}) => [text]);
    const goBack = () => Navigation.goBack(backTo);
    // The loading indicator appears only while online. Offline, waiting would not bring in more
    // workspaces, so the list shows those already stored.
    return (
        <ScreenWrapper testID="ReportChangeWorkspacePage" includeSafeAreaPaddingBottom={false}>
            <FullPageNotFoundView
                shouldShow={!isMoneyRequestReport(report) || !consult(() => canEditReportPolicy(report, currentPolicy))}
                onBackButtonPress={goBack}
            >
                <HeaderWithBackButton title={translate('iou.changeWorkspace')} onBackButtonPress={goBack} />
                {isLoadingApp && !isOffline ? (
                    <FullScreenLoadingIndicator />
                ) : (
                    <SelectionList
                        data={found}
                        ListItem={ChoiceListItem}
                        initiallyFocusedItemKey={report.policyID}
                        shouldShowTextInput={hasSearch}
                        searchInputOptions={{
                            label: translate('common.search'),
                            value: searchText,
                            onChangeText: setSearchText,
                            headerMessage: found.length === 0 ? translate('common.noResultsFound') : '',
                        }}
                        onSelectRow={({policy}) => {
                            // Leaves before the move starts. The change affects the report and
                            // workspace that this page checks its access against, so staying open
                            // could turn it into the not-found view on the way out.
                            goBack();
                            changeReportWorkspace(report, policy);
                        }}
                        shouldSingleExecuteRowSelect
                        addBottomSafeAreaPadding
                    />
                )}
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

export default withExistingReport(ReportChangeWorkspacePage);
