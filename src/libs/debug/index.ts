/** Checking and explaining stored records that are edited by hand. */
export {getGroupValues, validateDate} from './checks';
export {getFinding} from './DebugError';
export {applyFields, getFields} from './fields';
export type {Field, FieldGroup} from './fields';
export {getConstantGroup} from './properties';
export type {DebugFormType} from './properties';
export {getReasonForShowingRowInLHN} from './reasons';
export {stringifyJSON, stringToLodexData} from './text';
export {validateField, validateReportActionJSON, validateTransactionViolationJSON} from './validation';
