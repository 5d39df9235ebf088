/*
 * Lists the per-diem rates of a workspace in a table with one row per subrate, ordered by
 * destination name. The unit from the hook is flattened into rows that carry the subrate's ID as
 * their key and the rate's ID beside it, since opening a row needs both and dismissing an error
 * needs the rate's alone. One import route serves both the menu and the button of the empty state.
 */
import {icons} from '@src/assets/icons';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import ROUTES from '@src/constants/ROUTES';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@src/hooks/useLocalize';
import {downloadPerDiemCSV} from '@src/libs/actions/workspaces';
import {convertAmountToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {EntryTable} from '../entries/EntryTable';
import {useHasCategories} from '../entries/useHasCategories';
import {useListMenu} from '../entries/useListMenu';
import {PER_DIEM_FEATURE, usePerDiem} from './usePerDiem';

const AMOUNT_WIDTH = 112;

/** What members get for a day away, by destination and by part of the day. */
export default function WorkspacePerDiemPage() {
    const {translate, translateHTML, localeCompare} = useLocalize();
    // The subrate column is marked wide-only, so on a narrow layout the subrate's name goes into
    // alternateText instead.
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {policyID, unit, actions, dismissError} = usePerDiem();
    // Rates are sorted before they are flattened, so the subrates of one rate stay together in
    // their stored order. A rate with two subrates gives two rows with the same text, currency and
    // pending action, and a rate with none gives no row. The rate's errors go on the row at
    // position 0 alone, or the same error would stand once per subrate.
    const rows = Object.entries(unit?.rates ?? {})
        .toSorted(([, one], [, other]) => localeCompare(one.name ?? '', other.name ?? ''))
        .flatMap(([rateID, {name = '', currency, subRates = [], pendingAction, errors}]) =>
            subRates.map((subRate, position) => ({
                keyForList: subRate.id,
                text: name,
                alternateText: shouldUseNarrowLayout ? subRate.name : undefined,
                subRateName: subRate.name,
                amount: Number(subRate.rate),
                currency,
                rateID,
                pendingAction,
                errors: position === 0 ? errors : undefined,
            })),
        );
    const importRoute = ROUTES.WORKSPACE_PER_DIEM_IMPORT.getRoute(policyID);
    const hasCategories = useHasCategories();
    // The settings route is passed only when there are categories, because the settings page is
    // blocked without them, and the download only when there is at least one row. Import is passed
    // in either case, as it's the way to fill an empty list.
    const moreItems = useListMenu({
        settingsRoute: hasCategories && ROUTES.WORKSPACE_PER_DIEM_SETTINGS.getRoute(policyID),
        importRoute,
        download: rows.length > 0 && downloadPerDiemCSV,
    });
    return (
        <EntryTable
            testID="WorkspacePerDiemPage"
            title={translate('workspace.common.perDiem')}
            featureName={PER_DIEM_FEATURE}
            description={<RenderHTML html={translateHTML('workspace.perDiem.subtitle')} />}
            rows={rows}
            firstColumnTitle={translate('common.destination')}
            columns={[
                {title: translate('common.subrate'), render: ({subRateName}) => subRateName, isWideOnly: true},
                {
                    title: translate('workspace.perDiem.amount'),
                    render: ({amount, currency}) => convertAmountToDisplayString(amount, currency),
                    width: AMOUNT_WIDTH,
                    isAtEnd: true,
                },
            ]}
            findLabel={translate('workspace.perDiem.findPerDiemRate')}
            getSearchTexts={({text, subRateName}) => [text, subRateName]}
            actions={actions}
            moreItems={moreItems}
            emptyState={{
                headerMedia: 'MoneyWings',
                title: translate('workspace.perDiem.emptyList.title'),
                subtitle: translate('workspace.perDiem.emptyList.subtitle'),
                buttons: [
                    {
                        success: true,
                        icon: icons.table,
                        text: translate('spreadsheet.importSpreadsheet'),
                        onPress: () => Navigation.navigate(importRoute),
                    },
                ],
            }}
            onOpen={({rateID, keyForList}) => Navigation.navigate(ROUTES.WORKSPACE_PER_DIEM_DETAILS.getRoute(policyID, rateID, keyForList))}
            onDismissError={({rateID}) => dismissError(rateID)}
        />
    );
}
