/*
 * Gives people the statement of their wallet for one month, as data for the page or as a PDF. Both
 * commands get their figures from monthOf, which works backwards from the present balance through
 * the recorded movements, so the two agree as long as nothing new is booked. Amounts are signed,
 * and the sums rely on that.
 */
import {sumBy} from 'es-toolkit';
import {READ_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {WalletMonth, WalletMovement} from '@src/types/lodex/payments/Wallet';
import {allow, noLimitedDelegate, refuse} from '../../access';
import {formatAmount, nameOf} from '../../books';
import type {Call, Handlers} from '../../Command';
import {mergeUpdate} from '../../store/records';
import {drawPDF, FULL_WIDTH, offerPDF} from '../../files/Sheets';
import {walletOf} from './accounts';
import {movementsOf} from './balance';

const WORDS = {paid: 'Paid to', received: 'Received from', funded: 'Drawn from', transferred: 'Transferred to', fee: 'Fee for'};

/**
 * '2026-05-14 09:30' becomes '202605', the form in which a period is asked for. With year before
 * month, comparing these as text also compares them in time.
 */
const periodOf = ({created}: WalletMovement) => created.slice(0, 7).replace('-', '');
const total = (movements: WalletMovement[]) => sumBy(movements, ({amount}) => amount);

/** Counted back from today's balance. */
function monthOf({service: {world}, accountID, text}: Call<'period'>): WalletMonth {
    const period = /^\d{4}(0[1-9]|1[0-2])$/.test(text('period')) ? text('period') : refuse('Not a month');
    const all = movementsOf(world, accountID);
    const movements = all.filter((movement) => periodOf(movement) === period);
    // Takes off what came after the month. With 5000 today and later movements of -700, the month
    // closed at 5700; if its own movements add up to 1200, it opened at 4500.
    const closingBalance = (walletOf(world, accountID).currentBalance ?? 0) - total(all.filter((movement) => periodOf(movement) > period));
    return {openingBalance: closingBalance - total(movements), closingBalance, movements};
}

/**
 * The three widths add up to FULL_WIDTH, so a change to one has to be made good in another.
 */
const line = (day: string, what: string, amount: number) => [
    {text: day, width: 80},
    {text: what, width: FULL_WIDTH - 190},
    {text: formatAmount(amount, CONST.CURRENCY.USD), width: 110, isRight: true},
];

function makePDF(call: Call<'period'>) {
    const {service, accountID} = call;
    // Works out the figures, and refuses a wrong period, before any drawing is set up. The slices
    // below can therefore count on six digits.
    const {openingBalance, closingBalance, movements} = monthOf(call);
    const period = call.text('period');
    const draw = () =>
        drawPDF(`Wallet statement ${period.slice(0, 4)}-${period.slice(4)}`, (sheets) => {
            sheets.row([{text: nameOf(service.world, accountID), width: FULL_WIDTH}], {isGrey: true});
            sheets.skip(20);
            sheets.row(line('', 'Opening balance', openingBalance), {isBold: true});
            sheets.rule();
            for (const {created, kind, name, amount} of movements) {
                sheets.row(line(created.slice(0, 10), `${WORDS[kind]} ${name}`, amount));
                sheets.rule();
            }
            sheets.row(line('', 'Closing balance', closingBalance), {isBold: true});
        });
    // The address is stored under its period, so statements of other months keep theirs.
    offerPDF(call, `statement-${period}.pdf`, draw, (later, address) =>
        later.mergeOwn(accountID, LODEXKEYS.WALLET_STATEMENT, {files: {[period]: address}}),
    );
}

export const statementHandlers: Handlers = {
    [READ_COMMANDS.OPEN_WALLET_STATEMENT]: allow(noLimitedDelegate, (call) => ({
        lodexData: [mergeUpdate(LODEXKEYS.WALLET_STATEMENT, {months: {[call.text('period')]: monthOf(call)}})],
    })),
    [READ_COMMANDS.GET_STATEMENT_PDF]: allow(noLimitedDelegate, makePDF),
};
