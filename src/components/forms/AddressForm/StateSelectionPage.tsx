/*
 * Lists the entries of STATES under their translated names and lets PlaceSelectionPage return the
 * chosen one as the state parameter.
 */
import {STATES} from '@commonkit/STATES';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PageProps} from '@src/libs/Navigation/types';
import {PlaceSelectionPage} from './PlaceSelectionPage';

const CODES = Object.keys(STATES) as Array<keyof typeof STATES>;

/** The states of the USA. */
export function StateSelectionPage({route}: PageProps) {
    const {translate} = useLocalize();
    // The state has to be a stateISO, as that is the code each row carries and sends back. A label
    // replaces the usual title.
    const {state, backTo, label} = route.params ?? {};
    return (
        <PlaceSelectionPage
            testID="StateSelectionPage"
            title={label || translate('common.state')}
            places={CODES.map((code) => ({code: translate(`allStates.${code}.stateISO`), name: translate(`allStates.${code}.stateName`)}))}
            selectedCode={state}
            backTo={backTo}
            paramName="state"
        />
    );
}
