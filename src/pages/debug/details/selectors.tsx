/*
 * Form inputs that show their value as a row and leave the choosing to another page. A press opens
 * the picker with the active route as the way back; the picked value arrives as a route parameter,
 * and PickedRow passes it to onInputChange. The two selectors differ in the page they open and in
 * how they treat an empty value.
 */
import {useRoute} from '@react-navigation/core';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useHandedParam} from '@src/hooks/navigation/useHandedParam';
import type {DebugFormType} from '@src/libs/debug';
import Navigation from '@src/libs/Navigation/Navigation';

interface SelectorProps {
    name: string;
    value?: string;
    errorText?: string;
    onInputChange?: (value: string) => void;
}

interface PickedRowProps extends SelectorProps {
    getPickerRoute: (backTo: string) => string;
}

/** A value that is changed on a page of its own, which hands it back as a parameter named after the field. */
function PickedRow({name, value, errorText = '', onInputChange, getPickerRoute}: PickedRowProps) {
    // Object.entries takes own properties only, so a field named like an inherited member, such as
    // "constructor", finds nothing by accident.
    const picked: unknown = new Map(Object.entries(useRoute().params ?? {})).get(name);
    useHandedParam(name, typeof picked === 'string' ? picked : undefined, (text) => onInputChange?.(text));
    return (
        <MenuItemWithTopDescription
            description={name}
            title={value}
            errorText={errorText}
            brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
            shouldShowRightIcon
            onPress={() => Navigation.navigate(getPickerRoute(Navigation.getActiveRoute()))}
        />
    );
}

/** An empty choice clears the field. */
export function ConstantSelector({formType, policyID, ...row}: SelectorProps & {formType: DebugFormType; policyID?: string}) {
    // The present value goes into the route so that the picker can mark it as selected.
    return (
        <PickedRow
            {...row}
            getPickerRoute={(backTo) => ROUTES.DETAILS_CONSTANT_PICKER_PAGE.getRoute(formType, row.name, row.value, policyID, backTo)}
        />
    );
}

/**
 * An empty value stops at the && and never reaches the form. The handler is taken out of the row's
 * properties so that this filtered one replaces it.
 */
export function DateTimeSelector({onInputChange, ...row}: SelectorProps) {
    return (
        <PickedRow
            {...row}
            onInputChange={(value) => value && onInputChange?.(value)}
            getPickerRoute={(backTo) => ROUTES.DETAILS_DATE_TIME_PICKER_PAGE.getRoute(row.name, row.value, backTo)}
        />
    );
}
