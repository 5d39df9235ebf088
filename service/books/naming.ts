import {format, isValid, parseISO} from 'date-fns';
import {getBase62ReportID} from '@commonkit/getBase62ReportID';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';
import {sortedActions} from '../chats/chats';
import {textOf} from '../store/records';
import type {World} from '../store/World';
import {owedOn} from './approval';
import {formatAmount} from './money';
import {contactOf, dayBy, dayOf, expensesOf, policyOf, signOf} from './records';
import type {Books} from './records';
import {periodAround} from './reportingPeriod';

const {DATE, FORMULA} = CONST.REPORT_FIELD_TYPES;
const {TRIP} = CONST.POLICY.AUTO_REPORTING_FREQUENCIES;
/** How to write what stands for a part of a day in a formula, the longest first. */
const PARTS_OF_DAY: Partial<Record<string, string>> = {
    yyyy: 'yyyy',
    YYYY: 'yyyy',
    MMMM: 'MMMM',
    dddd: 'EEEE',
    MMM: 'MMM',
    ddd: 'EEE',
    yy: 'yy',
    MM: 'MM',
    dd: 'dd',
    jS: 'do',
    Y: 'yyyy',
    y: 'yy',
    F: 'MMMM',
    M: 'MMM',
    n: 'M',
    W: 'II',
    l: 'EEEE',
    D: 'EEE',
    d: 'dd',
    j: 'd',
};
const ANY_PART = new RegExp(Object.keys(PARTS_OF_DAY).join('|'), 'g');
/** Formulas that repeat each other would grow without end. */
const LONGEST_VALUE = 10_000;
const STATUS_WORDS = ['Open', 'Submitted', 'Closed', 'Approved', 'Reimbursed'];

const noteOf = (reportID: string) => `formula_${reportID}`;

export const formulaOf = (world: World, reportID: string) => textOf(world.vault.read('service', noteOf(reportID)));

/** A report's name follows a formula until somebody gives it another; an empty one ends that. */
export const followFormula = ({change}: Books, reportID: string, formula: string) => change.note(noteOf(reportID), formula || null);

const scheduleNote = (reportID: string) => `schedule_${reportID}`;

/** The day on which a report began. An older one says so only by its first entry. */
const beginningOf = (world: World, {reportID, ownerAccountID, created}: Report) =>
    dayBy(world, ownerAccountID, created || textOf(sortedActions(world, reportID).at(-1)?.created) || undefined);

/**
 * Lets a report that is handed in keep the period that its title tells, whatever schedule its workspace gets later. What is left behind of
 * it begins later, but belongs to that period too.
 */
export function keepPeriod({service: {world}, change}: Books, report: Report) {
    const {autoReportingFrequency, autoReportingOffset} = policyOf(world, report.policyID) ?? {};
    change.note(scheduleNote(report.reportID), {autoReportingFrequency, autoReportingOffset, day: beginningOf(world, report)});
}

/** Names a part of a report as the whole is named. */
export function inheritNaming({service: {world}, change}: Books, wholeID: string, partID: string) {
    for (const note of [noteOf, scheduleNote]) {
        change.note(note(partID), world.vault.read('service', note(wholeID)) ?? null);
    }
}

function scheduleOf(world: World, report: Report): Partial<Policy> & {day: string} {
    const {reportID, policyID, statusNum} = report;
    const kept = statusNum === CONST.REPORT.STATUS_NUM.OPEN ? undefined : world.vault.read('service', scheduleNote(reportID));
    return {day: beginningOf(world, report), ...(kept ?? policyOf(world, policyID))};
}

export function formulaOfWorkspace(world: World, policyID: string | undefined): string {
    const fields = Object.values(policyOf(world, policyID)?.fieldList ?? {});
    const title = fields.find(({fieldID}) => fieldID === CONST.REPORT_FIELD_TITLE_FIELD_ID);
    return title?.defaultValue?.trim() || CONST.POLICY.DEFAULT_REPORT_NAME_PATTERN;
}

/** A pattern with other letters, as of a time, gives the plain date. */
function printDay(day: string, pattern: string): string {
    const date = parseISO(day);
    const isKnown = !!pattern && !/[a-z]/i.test(pattern.replaceAll(ANY_PART, ''));
    return isKnown && isValid(date) ? pattern.replaceAll(ANY_PART, (part) => format(date, PARTS_OF_DAY[part] ?? part)) : day;
}

/** The first or the last day of the period that the report belongs to, by the schedule of its workspace; by trip, that of its expenses. */
function edgeOfPeriod(world: World, report: Report, edge = ''): string {
    const schedule = scheduleOf(world, report);
    const days = schedule.autoReportingFrequency === TRIP ? expensesOf(world, report.reportID).map(dayOf).sort() : [];
    const period = periodAround(parseISO(schedule.day), schedule);
    const [first, last] = period.map((day) => format(day, CONST.DATE.FNS_FORMAT_STRING));
    return {start: days[0] ?? first, end: days.at(-1) ?? last}[edge.toLowerCase()] ?? '';
}

/** What the formulas of a report's fields come to, by key. Each is worked out once, however often others name it. */
type Filled = Map<string, string>;

function valueOfFormula(world: World, report: Report, key: string, field: PolicyReportField, filled: Filled): string {
    const known = filled.get(key);
    if (known !== undefined) {
        return known;
    }
    // Within its own formula a field is empty, so a circle of them ends
    filled.set(key, '');
    const value = fill(world, report, field.defaultValue ?? '', filled).slice(0, LONGEST_VALUE);
    filled.set(key, value);
    return value;
}

/** What a formula comes to may have changed since it was last written down. */
function valueOfField(world: World, report: Report, name: string, filled: Filled): string | undefined {
    const known = Object.entries({...policyOf(world, report.policyID)?.fieldList, ...report.fieldList});
    const [key = '', field] = known.find(([, other]) => other.name === name) ?? [];
    if (field?.type === FORMULA) {
        return valueOfFormula(world, report, key, field, filled);
    }
    const isNewDay = field?.type === DATE && !report.fieldList?.[key];
    return isNewDay ? beginningOf(world, report) : (field?.value ?? field?.defaultValue ?? undefined);
}

function valueOf(world: World, report: Report, part: string, filled: Filled): string | undefined {
    const {reportID, currency = CONST.CURRENCY.USD, statusNum = 0} = report;
    // Reports outlast their workspace
    const workspaceName = policyOf(world, report.policyID)?.name ?? report.policyName ?? '';
    const [source = '', name = '', ...rest] = part.split(':');
    const expenses = expensesOf(world, reportID);
    const days = expenses.map(dayOf).sort();
    const print = (day = beginningOf(world, report)) => printDay(day, rest.join(':'));
    const values: Record<string, string | undefined> = {
        'report:type': 'Expense Report',
        'report:id': getBase62ReportID(Number(reportID)),
        'report:status': STATUS_WORDS[statusNum],
        'report:expensescount': String(expenses.length),
        'report:startdate': print(days[0]),
        'report:enddate': print(days.at(-1)),
        'report:created': print(),
        'report:autoreporting': printDay(edgeOfPeriod(world, report, rest[0]), rest.slice(1).join(':')),
        'report:total': formatAmount(signOf(report) * (report.total ?? 0) || 0, currency),
        'report:reimbursable': formatAmount(owedOn(report) || 0, currency),
        'report:currency': currency,
        'report:policyname': workspaceName,
        'report:workspacename': workspaceName,
        'report:submit': rest[0] === 'from' ? contactOf(world, report.ownerAccountID) : undefined,
        'user:email': contactOf(world, report.ownerAccountID),
    };
    return source.toLowerCase() === 'field' ? valueOfField(world, report, name, filled) : values[`${source}:${name}`.toLowerCase()];
}

function apply(value: string, call: string): string {
    const [name = '', start = '0', length] = call.toLowerCase().split(':');
    switch (name) {
        case 'frontpart':
            return value.split(value.includes('@') ? '@' : ' ')[0] ?? '';
        case 'domain':
            return value.split('@')[1] ?? '';
        case 'substr':
            return value.substring(Number(start), length ? Number(start) + Number(length) : undefined);
        default:
            return value;
    }
}

/** Unknown parts are left out. */
function fill(world: World, report: Report, formula: string, filled: Filled = new Map()): string {
    return formula
        .replace(/\{([^{}]*)\}/g, (_, inside: string) => {
            const [part = '', ...calls] = inside.trim().split('|');
            return calls.reduce(apply, valueOf(world, report, part, filled) ?? '');
        })
        .trim();
}

/** What its formula calls a report as it now stands; nothing for one that has a name of its own. */
export function nameByFormula(world: World, report: Report): string | undefined {
    const formula = formulaOf(world, report.reportID);
    return formula ? fill(world, report, formula) || fill(world, report, CONST.POLICY.DEFAULT_REPORT_NAME_PATTERN) : undefined;
}

/**
 * What a report shows in the fields of its workspace, where they have a value to begin with. One that is paid, or has outlived its workspace,
 * has only fields of its own.
 */
export function fieldsOf(world: World, {policyID, fieldList, statusNum, type}: Report): PolicyReportField[] {
    const policy = policyOf(world, policyID);
    const isPaid = statusNum === CONST.REPORT.STATUS_NUM.REIMBURSED;
    const isShown = !policy || policy.areReportFieldsEnabled;
    const fields = Object.values(isShown ? {...(!isPaid && policy?.fieldList), ...fieldList} : {});
    return fields.filter(({target}) => target === type);
}

/** What nobody has filled in is for the present workspace of the report to say. */
const isUnfilled = ({type, value}: PolicyReportField) => type === FORMULA || !value;

/** Lets a report that goes to another workspace begin there with the fields of that one, beside those that somebody has filled in. */
export function leaveFields({change}: Books, {reportID, fieldList = {}}: Report) {
    for (const [key, field] of Object.entries(fieldList)) {
        if (isUnfilled(field)) {
            change.merge(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`, {fieldList: {[key]: null}});
        }
    }
}

/**
 * Gives a report that was handed back the fields as its workspace has changed them since its approval. Those that have gone since stay only
 * where somebody has filled them in, and the day of a report stays its own.
 */
export function followFields({service: {world}, change}: Books, {reportID, policyID, fieldList = {}}: Report) {
    const offered = policyOf(world, policyID)?.fieldList;
    if (!offered) {
        return;
    }
    for (const [key, field] of Object.entries(fieldList)) {
        const present = offered[key];
        const isSame = present?.type === field.type && (field.type === DATE || present.defaultValue === field.defaultValue);
        if (!isSame && (present || isUnfilled(field))) {
            const followed = isUnfilled(field) ? null : {...present, value: field.value};
            change.merge(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`, {fieldList: {[key]: followed}});
        }
    }
}

/** Works out the fields that a workspace has given a formula, and lets one for a day begin with that of the report. */
export function writeFormulaFields({service: {world}, change}: Books, report: Report) {
    const offered = policyOf(world, report.policyID)?.fieldList;
    if (!offered || report.type !== CONST.REPORT.TYPE.EXPENSE) {
        return;
    }
    const write = (key: string, field: PolicyReportField) =>
        change.merge(`${LODEXKEYS.DARUZUZION.REPORT}${report.reportID}`, {fieldList: {[key]: field}});
    const isPaid = report.statusNum === CONST.REPORT.STATUS_NUM.REIMBURSED;
    const filled: Filled = new Map();
    for (const [key, field] of Object.entries({...(!isPaid && offered), ...report.fieldList})) {
        if (field.type === DATE && !field.value && !report.fieldList?.[key]) {
            write(key, {...field, defaultValue: beginningOf(world, report)});
        } else if (field.type === FORMULA && field.fieldID !== CONST.REPORT_FIELD_TITLE_FIELD_ID) {
            const value = valueOfFormula(world, report, key, field, filled);
            if (value !== field.value) {
                write(key, {...field, value});
            }
        }
    }
}
