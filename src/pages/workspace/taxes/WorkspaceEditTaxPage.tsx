/*
 * Presents a single tax rate as a pane with an on/off status, three setting rows and the actions
 * that apply to it. The tax code comes from the address by way of useTaxes, which also looks up
 * the rate and words its default role; the page only maps those results onto EntryPane's props.
 * While no rate is found, the optional reads yield blanks and the pane is told to block itself.
 */
import type {taxValuePanes} from '@src/constants/navigation/workspaceLists';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearTaxRateError} from '@src/libs/actions/workspaces';
import {EntryPane} from '../entries/EntryPane';
import {getEntryFeedback} from '../entries/getEntryFeedback';
import {useFieldMarks} from '../entries/useFieldMarks';
import {TAXES_FEATURE, useTaxes} from './useTaxes';

/** One tax rate of a workspace. */
export default function WorkspaceEditTaxPage() {
    const {translate} = useLocalize();
    const {policyID, code, rate, isImported, actions, getDefaultText} = useTaxes();
    const marksOf = useFieldMarks(rate, 'taxRates', 'taxes', code);
    // Imported taxes get no route, so the name, value and code rows are shown without a step to
    // edit them.
    const routeOf = (pane: keyof typeof taxValuePanes) => (isImported ? undefined : ROUTES[pane].getRoute(policyID, code));
    // Has a value only for a rate that is a default. That value locks the status while the rate is
    // on; a default rate that is already off can still be switched on.
    const defaultText = getDefaultText(code);
    return (
        <EntryPane
            testID="WorkspaceEditTaxPage"
            title={rate?.name ?? ''}
            featureName={TAXES_FEATURE}
            shouldBeBlocked={!rate}
            backButtonRoute={ROUTES.WORKSPACE_TAXES.getRoute(policyID)}
            entryKey={code}
            actions={actions}
            feedback={getEntryFeedback(rate, () => clearTaxRateError(policyID, code))}
            status={{
                isOn: !rate?.isDisabled,
                disabled: !!defaultText && !rate?.isDisabled,
                explanation: defaultText,
                ...marksOf('isDisabled'),
            }}
            settings={[
                {label: translate('common.name'), value: rate?.name, route: routeOf('WORKSPACE_TAX_NAME'), ...marksOf('name')},
                {label: translate('workspace.taxes.value'), value: rate?.value, route: routeOf('WORKSPACE_TAX_VALUE'), ...marksOf('value')},
                {label: translate('workspace.taxes.taxCode'), value: code, route: routeOf('WORKSPACE_TAX_CODE'), ...marksOf('code')},
            ]}
        />
    );
}
