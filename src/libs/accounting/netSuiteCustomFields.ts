import CONST from '@src/constants/CONST';
import type {translateLocal} from '@src/libs/formats/Localize';
import type {NetSuiteCustomFieldValues} from '@src/types/lodex/FormInputs';
import type {NetSuiteConnection} from '@src/types/lodex/workspaces/PolicyConnection';
import type {CustomFieldKind} from './netSuiteRules';

export type CustomFieldName = keyof NetSuiteCustomFieldValues;
export type CustomField = Partial<NetSuiteCustomFieldValues>;
export type CustomTextName = Exclude<CustomFieldName, 'mapping' | 'segmentType'>;

const TEXTS = 'workspace.netsuite.import.importCustomFields';

/** What each step of adding an entry asks for. The summary follows them. */
export const CUSTOM_FIELD_STEPS = {
    customLists: ['listName', 'transactionFieldID', 'mapping'],
    customSegments: ['segmentType', 'segmentName', 'internalID', 'scriptID', 'mapping'],
} as const;

/** What an entry keeps. */
export const CUSTOM_FIELD_NAMES = {
    customLists: CONST.NETSUITE_CONFIG.CUSTOM_LIST_FIELDS,
    customSegments: CONST.NETSUITE_CONFIG.CUSTOM_SEGMENT_FIELDS,
};

const FIELD_LABELS = {
    listName: `${TEXTS}.customLists.fields.listName`,
    transactionFieldID: `${TEXTS}.customLists.fields.transactionFieldID`,
    segmentName: `${TEXTS}.customSegments.fields.segmentName`,
    internalID: `${TEXTS}.customSegments.fields.internalID`,
    scriptID: `${TEXTS}.customSegments.fields.scriptID`,
    mapping: `${TEXTS}.customSegments.fields.mapping`,
} as const;

/** What no two entries of a list share. */
export const getCustomFieldID = ({transactionFieldID, segmentName}: CustomField = {}) => transactionFieldID ?? segmentName ?? '';

/**
 * Marks go by position. Where those of a refused entry stand, the service's list may have put one that another admin has added meanwhile: the
 * error names the one that is meant.
 */
export function getRefusedCustomField(
    config: NonNullable<NetSuiteConnection['options']>['config'],
    kind: CustomFieldKind,
    index: number,
): 'present' | 'gone' | undefined {
    const key = `${kind}_${index}`;
    const errors = config?.pendingFields?.[key] === 'add' ? config.errorFields?.[key] : undefined;
    if (!errors) {
        return undefined;
    }
    return Object.hasOwn(errors, getCustomFieldID(config?.syncOptions?.[kind]?.[index])) ? 'present' : 'gone';
}

export const getCustomFieldLabel = (name: keyof typeof FIELD_LABELS, segmentType?: string) =>
    name === 'scriptID' && segmentType === 'customRecord'
        ? (`${TEXTS}.customSegments.fields.customRecordScriptID` as const)
        : FIELD_LABELS[name];

/** A flow that was left goes on at its first open question. */
export function getInitialSubstep(kind: CustomFieldKind, values: CustomField): number {
    const steps = CUSTOM_FIELD_STEPS[kind];
    const open = steps.findIndex((name) => !values[name]);
    return open < 0 ? steps.length : open;
}

/** What is wrong with one text of an entry, beside the other entries. */
export function getCustomFieldError(
    {kind, name, segmentType, others}: {kind: CustomFieldKind; name: CustomTextName; segmentType?: string; others: readonly CustomField[]},
    text: string,
    translate: typeof translateLocal,
): string | undefined {
    const fieldName = translate(getCustomFieldLabel(name, segmentType));
    if (!text.trim()) {
        return translate(`${TEXTS}.requiredFieldError`, {fieldName});
    }
    if (!others.some((other) => other[name]?.toLowerCase() === text.trim().toLowerCase())) {
        return undefined;
    }
    if (kind === 'customSegments') {
        return translate(`${TEXTS}.customSegments.errors.uniqueFieldError`, {fieldName});
    }
    return name === 'transactionFieldID' ? translate(`${TEXTS}.customLists.errors.uniqueTransactionFieldIDError`) : undefined;
}
