/*
 * Turns changes to tags, taxes, custom units, their rates and report fields into sentences. Each
 * exported function is a callback wrapped in worded, which hands it the entry's payload and action
 * name. A callback that lacks a value its sentence needs returns something falsy, and worded then
 * answers with the text in the entry's own message. The tax and tag callbacks choose a sentence by
 * action name, the others by what the payload says was updated. Nothing is kept between calls.
 */
import CONST from '@src/constants/CONST';
import {roundToTwoDecimalPlaces} from '@src/libs/basics/NumberUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {getCleanedTagName} from '@src/libs/workspaces/PolicyUtils';
import {isText, worded} from './shared';

/** Changes to tags, taxes, rates and report fields. */

const LOG = CONST.REPORT.ACTIONS.TYPE.POLICY_CHANGE_LOG;

export const getWorkspaceTaxUpdateMessage = worded(({taxName, oldValue, newValue, updatedField}, actionName) => {
    switch (actionName) {
        // A missing or empty taxName makes the whole expression falsy, which is what sends worded
        // to the entry's own text.
        case LOG.ADD_TAX:
            return taxName && translateLocal('workspaceActions.addTax', {taxName});
        case LOG.DELETE_TAX:
            return taxName && translateLocal('workspaceActions.deleteTax', {taxName});
        // Only the name is required here. The values and the updated field go to the translation
        // unchecked and may be undefined.
        case LOG.UPDATE_TAX:
            return taxName && translateLocal('workspaceActions.updateTax', {taxName, oldValue, newValue, updatedField});
        default:
            return undefined;
    }
});

export const getWorkspaceTagUpdateMessage = worded((change, actionName) => {
    const {tagListName, enabled, updatedField, oldValue, newValue} = change;
    // The guard keeps an absent or empty name as it is, so getCleanedTagName runs only on names
    // with content and the checks below still see what is missing. The order of the two arrays
    // must stay the same.
    const [tagName, oldName, newName] = [change.tagName, change.oldName, change.newName].map((name) => name && getCleanedTagName(name));
    // A missing count becomes NaN, and NaN > 0 is false, so it falls back just as 0 does. A count
    // sent as the text '3' becomes 3 and is worded.
    const count = Number(change.count);
    // Each tag sentence names its list, so this one check serves all cases below.
    if (!tagListName) {
        return undefined;
    }
    switch (actionName) {
        case LOG.ADD_TAG:
            return tagName && translateLocal('workspaceActions.addTag', {tagListName, tagName});
        case LOG.DELETE_TAG:
            return tagName && translateLocal('workspaceActions.deleteTag', {tagListName, tagName});
        case LOG.DELETE_MULTIPLE_TAGS:
            return count > 0 && translateLocal('workspaceActions.deleteMultipleTags', {tagListName, count});
        case LOG.UPDATE_TAG_ENABLED:
            return tagName && translateLocal('workspaceActions.updateTagEnabled', {tagListName, tagName, enabled});
        case LOG.UPDATE_TAG_NAME:
            return oldName && newName && translateLocal('workspaceActions.updateTagName', {tagListName, oldName, newName});
        case LOG.UPDATE_TAG:
            // isText looks at the type alone, so an empty newValue is still worded. The old value
            // may be absent, but one that is present and not text, such as a number, gives up the
            // sentence.
            return (
                tagName &&
                updatedField &&
                isText(newValue) &&
                (oldValue === undefined || isText(oldValue)) &&
                translateLocal('workspaceActions.updateTag', {tagListName, tagName, updatedField, oldValue, newValue})
            );
        default:
            return undefined;
    }
});

export const getWorkspaceCustomUnitUpdatedMessage = worded(({customUnitName, updatedField, oldValue, newValue}) => {
    // Must come before the general sentence: a boolean newValue would fail isText there and the
    // change would never be worded.
    if (customUnitName === CONST.CUSTOM_UNITS.NAME_DISTANCE && updatedField === 'taxEnabled' && typeof newValue === 'boolean') {
        return translateLocal('workspaceActions.updateCustomUnitTaxEnabled', {newValue});
    }
    // Both values must be strings, though either may be empty. A boolean or a number on either
    // side leads to the entry's own text.
    return (
        customUnitName &&
        updatedField &&
        isText(oldValue) &&
        isText(newValue) &&
        translateLocal('workspaceActions.updateCustomUnit', {customUnitName, updatedField, oldValue, newValue})
    );
});

export const getWorkspaceCustomUnitRateUpdatedMessage = worded((change) => {
    const {customUnitName, customUnitRateName, updatedField, oldValue, newValue, oldTaxPercentage, newTaxPercentage} = change;
    if (!customUnitRateName) {
        return undefined;
    }
    if (updatedField === 'rate' && customUnitName && isText(oldValue) && isText(newValue)) {
        return translateLocal('workspaceActions.updatedCustomUnitRate', {
            customUnitName,
            customUnitRateName,
            updatedField,
            oldValue,
            newValue,
        });
    }
    // The new tax needs both its ID and its percentage. The old one is optional, for a rate that
    // had no tax before, and the optional call keeps it undefined instead of failing.
    if (updatedField === 'taxRateExternalID' && isText(newValue) && newTaxPercentage) {
        return translateLocal('workspaceActions.updatedCustomUnitTaxRateExternalID', {
            customUnitRateName,
            oldValue: oldValue?.toString(),
            newValue,
            oldTaxPercentage,
            newTaxPercentage,
        });
    }
    // The type check lets a percentage of 0 through, which a check for truth would drop. An old
    // value that isn't a number becomes undefined and doesn't stop the sentence.
    return (
        updatedField === 'taxClaimablePercentage' &&
        typeof newValue === 'number' &&
        translateLocal('workspaceActions.updatedCustomUnitTaxClaimablePercentage', {
            customUnitRateName,
            oldValue: typeof oldValue === 'number' ? roundToTwoDecimalPlaces(oldValue) : undefined,
            newValue: roundToTwoDecimalPlaces(newValue),
        })
    );
});

export const getWorkspaceReportFieldUpdateMessage = worded((change) => {
    // These defaults step in for undefined only, so a missing flag is told as false.
    const {updateType, fieldName, defaultValue, optionName, optionEnabled = false, allEnabled = false, toggledOptionsCount} = change;
    // Handled ahead of the option check because a default value comes without an option name and
    // would be turned away there.
    if (updateType === 'updatedDefaultValue') {
        return fieldName && defaultValue && translateLocal('workspaceActions.updateReportFieldDefaultValue', {fieldName, defaultValue});
    }
    if (!fieldName || !optionName) {
        return undefined;
    }
    switch (updateType) {
        case 'addedOption':
            return translateLocal('workspaceActions.addedReportFieldOption', {fieldName, optionName});
        case 'changedOptionDisabled':
            return translateLocal('workspaceActions.updateReportFieldOptionDisabled', {fieldName, optionName, optionEnabled});
        // Although it concerns all options, this case also passes the check above, so it is worded
        // only when the entry names an option.
        case 'updatedAllDisabled':
            return translateLocal('workspaceActions.updateReportFieldAllOptionsDisabled', {
                fieldName,
                optionName,
                allEnabled,
                toggledOptionsCount,
            });
        case 'removedOption':
            return translateLocal('workspaceActions.removedReportFieldOption', {fieldName, optionName});
        default:
            return undefined;
    }
});
