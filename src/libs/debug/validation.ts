import {isPlainObject} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {validateNumber} from './checks';
import type {Field} from './fields';
import {DebugError, getFinding, invalidValue} from './DebugError';
import {getProperty, REQUIRED_PROPERTIES} from './properties';
import type {DebugFormType} from './properties';
import {isEmptyValue, lodexDataToString, parseJSON, stringToLodexData} from './text';

const {FORMS} = CONST.DEBUG;

/** Checks one property of a record, given as text. */
function validateDraftProperty(formType: DebugFormType, name: string, text: string) {
    if (REQUIRED_PROPERTIES[formType].includes(name) && isEmptyValue(text)) {
        throw new DebugError('debug.missingValue');
    }
    getProperty(formType, name)?.check?.(text);
}

/** Checks an edited field. One of a property that is not known must still read as what it held. */
export function validateField(formType: DebugFormType, {name, kind, text}: Field) {
    validateDraftProperty(formType, name, text);
    if (kind === 'number') {
        validateNumber(text);
    }
    stringToLodexData(text, kind);
}

/** A number in quotes would pass the check of its text. */
function validateProperty(formType: DebugFormType, name: string, value: unknown) {
    const text = lodexDataToString(value);
    if (getProperty(formType, name)?.kind === 'number' && !isEmptyValue(text) && typeof value !== 'number') {
        throw invalidValue('number');
    }
    validateDraftProperty(formType, name, text);
}

/** Checks a whole record, and tells of the first property that is missing or wrong. */
function validateJSON(formType: DebugFormType, text: string) {
    const record = parseJSON(text);
    if (!isPlainObject(record)) {
        throw invalidValue('object');
    }
    const missing = REQUIRED_PROPERTIES[formType].find((name) => !(name in record));
    if (missing) {
        throw new DebugError('debug.missingProperty', {propertyName: missing});
    }
    for (const [propertyName, value] of Object.entries(record)) {
        const finding = getFinding(() => validateProperty(formType, propertyName, value));
        if (finding?.[0] === 'debug.invalidValue') {
            throw new DebugError('debug.invalidProperty', {propertyName, expectedType: finding[1].expectedValues});
        }
        if (finding) {
            throw new DebugError(...finding);
        }
    }
}

export const validateReportActionJSON = (text: string) => validateJSON(FORMS.REPORT_ACTION, text);

export const validateTransactionViolationJSON = (text: string) => validateJSON(FORMS.TRANSACTION_VIOLATION, text);
