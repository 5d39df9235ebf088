import {deburr} from 'es-toolkit';
import {PageSizes, PDFDocument, rgb, StandardFonts, type PDFFont, type PDFPage} from 'pdf-lib';
import CONST from '@src/constants/CONST';
import type {Report} from '@src/types/lodex/reports/Report';
import {expensesOf, formatAmount, nameOf, owedOn, signOf} from '../../../books';
import {messageOf, sortedActions} from '../../../chats';
import {fieldsAt, textOf, type Fields} from '../../../records';
import type {World} from '../../../World';
import {byDay, lineOf, statusOf} from './lines';

const [WIDTH, HEIGHT] = PageSizes.A4;
const MARGIN = 50;
const FULL_WIDTH = WIDTH - 2 * MARGIN;
const GAP = 10;
const LEADING = 1.4;
const INK = rgb(0.11, 0.16, 0.14);
const GREY = rgb(0.36, 0.42, 0.39);
const RULE = rgb(0.85, 0.85, 0.82);

const {TYPE} = CONST.REPORT.ACTIONS;
const DECISIONS = new Set<unknown>([
    TYPE.SUBMITTED,
    TYPE.FORWARDED,
    TYPE.APPROVED,
    TYPE.UNAPPROVED,
    TYPE.RETRACTED,
    TYPE.REOPENED,
    TYPE.REIMBURSEMENT_QUEUED,
    TYPE.REIMBURSEMENT_DEQUEUED,
]);

interface Cell {
    text: string;
    width: number;
    isRight?: boolean;
}

interface Look {
    size?: number;
    isBold?: boolean;
    isGrey?: boolean;
}

/** Writes rows of cells from top to bottom, and turns the page when it is full. */
class Sheets {
    private page: PDFPage;
    private top = HEIGHT - MARGIN;
    private readonly characters: Set<number>;

    constructor(
        private readonly document: PDFDocument,
        private readonly regular: PDFFont,
        private readonly bold: PDFFont,
    ) {
        this.page = document.addPage(PageSizes.A4);
        this.characters = new Set(regular.getCharacterSet());
    }

    row(cells: Cell[], {size = 10, isBold, isGrey}: Look = {}) {
        const font = isBold ? this.bold : this.regular;
        const columns = cells.map((cell) => ({...cell, lines: this.wrap(cell.text, font, size, cell.width - (cell.isRight ? 0 : GAP))}));
        for (let position = 0; columns.some(({lines}) => position < lines.length); position++) {
            this.skip(size * LEADING);
            let left = MARGIN;
            for (const {lines, width, isRight} of columns) {
                const line = lines[position] ?? '';
                const x = isRight ? left + width - font.widthOfTextAtSize(line, size) : left;
                this.page.drawText(line, {x, y: this.top, size, font, color: isGrey ? GREY : INK});
                left += width;
            }
        }
    }

    rule() {
        this.skip(7);
        this.page.drawLine({start: {x: MARGIN, y: this.top}, end: {x: WIDTH - MARGIN, y: this.top}, thickness: 0.5, color: RULE});
    }

    skip(height: number) {
        if (this.top - height < MARGIN) {
            this.page = this.document.addPage(PageSizes.A4);
            this.top = HEIGHT - MARGIN;
        }
        this.top -= height;
    }

    /** The fonts that every PDF reader has know Western letters only: others lose their accents, or become question marks. */
    private printable(text: string): string {
        const isKnown = (letters: string) => Array.from(letters).every((letter) => this.characters.has(letter.codePointAt(0) ?? 0));
        return Array.from(text, (letter) => [letter, deburr(letter)].find(isKnown) ?? '?').join('');
    }

    private wrap(text: string, font: PDFFont, size: number, width: number): string[] {
        const lines: string[] = [];
        let line = '';
        for (const letter of this.printable(text.replace(/\s+/g, ' ').trim())) {
            line += letter;
            if (font.widthOfTextAtSize(line, size) > width) {
                const end = line.lastIndexOf(' ') > 0 ? line.lastIndexOf(' ') : line.length - 1;
                lines.push(line.slice(0, end));
                line = line.slice(end).trimStart();
            }
        }
        return line ? [...lines, line] : lines;
    }
}

/** Some signs of currencies are in no standard font, so every amount goes by its code. */
const money = (amount: number, currency: string) => `${formatAmount(amount, currency).replace(/[^\d.,-]/g, '')} ${currency}`;

const pair = (label: string, text: string): Cell[] => [
    {text: label, width: 110},
    {text, width: FULL_WIDTH - 110},
];

const columns = (day: string, what: string, codes: string, amount: string): Cell[] => [
    {text: day, width: 70},
    {text: what, width: 190},
    {text: codes, width: 125},
    {text: amount, width: FULL_WIDTH - 385, isRight: true},
];

function drawFacts(sheets: Sheets, world: World, report: Report) {
    const facts = [
        ['From', nameOf(world, report.ownerAccountID)],
        ['To', nameOf(world, report.managerID)],
        ['Workspace', report.policyName],
        ['Status', statusOf(report)],
        ['Report ID', report.reportID],
        ...Object.values(report.fieldList ?? {}).map(({name, value}) => [name, value]),
    ];
    for (const [label, text] of facts) {
        if (label && text) {
            sheets.row(pair(label, text));
        }
    }
}

function drawExpenses(sheets: Sheets, world: World, report: Report) {
    const {currency = CONST.CURRENCY.USD} = report;
    sheets.row(columns('Date', 'Merchant', 'Category', 'Amount'), {isBold: true});
    sheets.rule();
    for (const expense of byDay(expensesOf(world, report.reportID))) {
        const line = lineOf(expense, report);
        const notes = [line.currency !== currency && money(line.amount, line.currency), !line.isReimbursable && 'not reimbursable'];
        sheets.row(columns(line.day, line.merchant, line.category, money(line.worth, currency)));
        sheets.row(columns('', line.description, line.tag, notes.filter(Boolean).join(', ')), {size: 8.5, isGrey: true});
        sheets.rule();
    }
    const total = signOf(report) * (report.total ?? 0) || 0;
    sheets.row(columns('', '', 'Total', money(total, currency)), {size: 11, isBold: true});
    if (owedOn(report) !== total) {
        sheets.row(columns('', '', 'Reimbursable', money(owedOn(report) || 0, currency)));
    }
}

const isDecision = ({actionName, originalMessage}: Fields) =>
    DECISIONS.has(actionName) || fieldsAt(originalMessage).type === CONST.IOU.REPORT_ACTION_TYPE.PAY;

/** A report on paper: who and what it is, its expenses with the total, and who decided what. */
export async function drawReport(world: World, report: Report): Promise<Uint8Array> {
    const document = await PDFDocument.create();
    const title = report.reportName ?? '';
    document.setTitle(title);
    const sheets = new Sheets(
        document,
        document.embedStandardFont(StandardFonts.Helvetica),
        document.embedStandardFont(StandardFonts.HelveticaBold),
    );
    sheets.row([{text: title, width: FULL_WIDTH}], {size: 20, isBold: true});
    sheets.skip(12);
    drawFacts(sheets, world, report);
    sheets.skip(20);
    drawExpenses(sheets, world, report);
    sheets.skip(20);
    for (const entry of sortedActions(world, report.reportID).filter(isDecision).reverse()) {
        const text = `${nameOf(world, Number(entry.actorAccountID))} ${textOf(messageOf(entry).text)}`;
        sheets.row(pair(`${textOf(entry.created).slice(0, 16)} UTC`, text), {size: 8.5, isGrey: true});
    }
    return document.save();
}
