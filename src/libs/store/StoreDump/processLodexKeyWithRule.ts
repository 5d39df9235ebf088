import {getCurrentDate, isDateValue, maskValuePreservingLength, randomizeAmount} from './maskValues';
import {MASK_PLACEHOLDER} from './vocabulary';

export interface MaskingRule {
    /** Names whose values are always masked. */
    maskList: readonly string[];
    /** Names whose values stay as they are. */
    allowList: readonly string[];
}

function maskMember(name: string, value: unknown, rule: MaskingRule): unknown {
    if (rule.maskList.includes(name)) {
        return maskValuePreservingLength(value);
    }
    if (rule.allowList.includes(name)) {
        return value;
    }
    if (typeof value === 'object' && value !== null) {
        return processLodexKeyWithRule(value, rule);
    }
    if (typeof value === 'number') {
        return randomizeAmount(value);
    }
    if (typeof value === 'string') {
        return isDateValue(value) ? getCurrentDate() : maskValuePreservingLength(value);
    }
    return MASK_PLACEHOLDER;
}

/** For records that are private through and through: only what the rule allows can be read afterwards. */
export function processLodexKeyWithRule(value: unknown, rule: MaskingRule): unknown {
    if (Array.isArray(value)) {
        return value.map((element: unknown) =>
            typeof element === 'string' ? maskValuePreservingLength(element) : processLodexKeyWithRule(element, rule),
        );
    }
    if (typeof value !== 'object' || value === null) {
        return value;
    }
    return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, maskMember(name, member, rule)]));
}
