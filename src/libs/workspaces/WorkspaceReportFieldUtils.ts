import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import {FORMULA_PART_TYPES, hasCircularReferences, parse} from '@src/libs/reports/ReportFormulaEngine';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyReportField, PolicyReportFieldType} from '@src/types/lodex/workspaces/PolicyReportField';
import {getNameLengthError} from './PolicyUtils';

/** What the pages of report fields check and show. */

const {LIST, DATE} = CONST.REPORT_FIELD_TYPES;
const LIMIT = CONST.WORKSPACE_REPORT_FIELD_POLICY_MAX_LENGTH;

export const getReportFieldTypeTranslationKey = (type: PolicyReportFieldType) => `workspace.reportFields.${type}Type` as const;
export const getReportFieldAlternativeTextTranslationKey = (type: PolicyReportFieldType) =>
    `workspace.reportFields.${type}AlternateText` as const;

export const generateFieldID = (name: string): string => `field_id_${name.replace(CONST.REGEX.ANY_SPACE, '_').toUpperCase()}`;

/** Names that differ only in case or blanks would share an ID, and the second field would overwrite the first. */
export function isReportFieldNameTaken(policy: Policy | undefined, name: string): boolean {
    return Object.values(policy?.fieldList ?? {}).some((field) => field.name === name || field.fieldID === generateFieldID(name));
}

export function validateReportFieldListValueName<InputID extends string>(
    valueName: string,
    priorValueName: string,
    listValues: readonly string[],
    inputID: InputID,
): {[Name in InputID]?: string} {
    const errors: {[Name in InputID]?: string} = {};
    const isTaken = valueName !== priorValueName && listValues.includes(valueName);
    const error = !valueName.trim()
        ? translateLocal('workspace.reportFields.listValueRequiredError')
        : (isTaken && translateLocal('workspace.reportFields.existingListValueError')) || getNameLengthError(valueName, LIMIT);
    if (error) {
        errors[inputID] = error;
    }
    return errors;
}

/** What the settings of a field show as its first value. */
export function getReportFieldInitialValue(field: PolicyReportField | null | undefined): string {
    if (field?.type === DATE) {
        return translateLocal('common.currentDate');
    }
    return (field?.type === LIST ? field.defaultValue : (field?.value ?? field?.defaultValue)) ?? '';
}

/** Whether a text holds a part such as {report:id}. */
export function hasFormulaPartsInInitialValue(text: string | null | undefined): boolean {
    return parse(text ?? '').some(({type}) => type !== FORMULA_PART_TYPES.FREETEXT);
}

/** The fields that admins have added: all but the one that holds the title. */
export function getOwnReportFields(policy: Policy | undefined): PolicyReportField[] {
    return Object.values(policy?.fieldList ?? {}).filter(({fieldID}) => !!fieldID && fieldID !== CONST.REPORT_FIELD_TITLE_FIELD_ID);
}

/** What is wrong with the first value of a text or formula field. Unlike a name, it is measured in 16-bit units. */
export function getInitialTextError(policy: Policy | undefined, name: string, text: string): string | undefined {
    if (hasCircularReferences(text, name, policy?.fieldList)) {
        return translateLocal('workspace.reportFields.circularReferenceError');
    }
    return text.length > LIMIT
        ? translateLocal('common.error.characterLimitExceedCounter', {length: text.length, limit: LIMIT})
        : undefined;
}

function getNameError(policy: Policy | undefined, name: string) {
    if (!name) {
        return translateLocal('workspace.reportFields.reportFieldNameRequiredError');
    }
    return isReportFieldNameTaken(policy, name)
        ? translateLocal('workspace.reportFields.existingReportFieldNameError')
        : getNameLengthError(name, LIMIT);
}

export function validateNewReportField(
    policy: Policy | undefined,
    {name, type, initialValue = ''}: {name: string; type: string; initialValue?: string},
    enabledValues: readonly string[],
) {
    const lacksChoice = enabledValues.length > 0 && !initialValue;
    const choiceError = lacksChoice ? translateLocal('workspace.reportFields.reportFieldInitialValueRequiredError') : undefined;
    return {
        name: getNameError(policy, name),
        type: type ? undefined : translateLocal('workspace.reportFields.reportFieldTypeRequiredError'),
        initialValue: type === LIST ? choiceError : getInitialTextError(policy, name, initialValue),
    };
}
