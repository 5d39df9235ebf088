// @vitest-environment node
import {Worker} from 'node:worker_threads';
import {deflateSync} from 'node:zlib';
import {PDFDocument} from 'pdf-lib';
import {beforeAll, expect, test, vi} from 'vitest';
import {readLines, readReceipt} from './readReceipt';

// Checks what is made of the text of a receipt: amount, currency, merchant and day. Most tests
// hand lines straight to `readLines`, with the currency that the user chose where it matters; the
// last ones give whole files to `readReceipt`, which has PDFs read in a thread. The clock stands
// at 4 January 2027 for all of them, because days such as a due date are judged by whether they
// still lie ahead. Only the date is set and timers go on running, which the work with the thread
// needs.
beforeAll(() => void vi.setSystemTime('2027-01-04'));

// Amounts are in hundredths whatever the currency: JPY 12,000 gives 1200000, KWD 12.500 gives
// 1250, and 1.234,567 TND is rounded to 123457. A sign that several currencies share, such as $ or
// ¥, leaves the currency undefined. Where the whole result is undefined there is no reading at
// all, as for refunds, negative totals and lines with nothing but a subtotal or tax. A minus
// behind the number makes $12.00- negative, yet in ¥12,000- it is just a closing mark.
test.each([
    ['Total $1,234.50', {amount: 123450, currency: undefined}],
    ['TOTAL 1.234,5 €', {amount: 123450, currency: 'EUR'}],
    ['Amount due: JPY 12,000', {amount: 1200000, currency: 'JPY'}],
    ['Total (2 nights) 1 080,00 zł', {amount: 108000, currency: 'PLN'}],
    ['Total TTC 185,500 DT', {amount: 18550, currency: 'TND'}],
    ['Total KWD 12.500', {amount: 1250, currency: 'KWD'}],
    ['Total 1.234,567 TND', {amount: 123457, currency: 'TND'}],
    ['Total / المجموع: 5.750 د.ك', {amount: 575, currency: 'KWD'}],
    ['Total JD12.500', {amount: 1250, currency: 'JOD'}],
    ['Total 117.00 ש"ח', {amount: 11700, currency: 'ILS'}],
    ['Total NIS 117.00', {amount: 11700, currency: 'ILS'}],
    ['Total €35.00 (incl. 20% VAT)', {amount: 3500, currency: 'EUR'}],
    ['Total €35.00 (incl. €5.83 VAT)', {amount: 3500, currency: 'EUR'}],
    ['Total excl. VAT €29.17 incl. VAT €35.00', {amount: 3500, currency: 'EUR'}],
    ['Total €35.00 incl. VAT GB 123456789', {amount: 3500, currency: 'EUR'}],
    ['Total €35.00 on 28.12.2026 by card 4242', {amount: 3500, currency: 'EUR'}],
    ['Total 35.00\nTotal tendered 40.00\nTotal change 5.00\nTotal saved 3.00', {amount: 3500, currency: undefined}],
    ['Total 35.00\nTotal number of items: 7', {amount: 3500, currency: undefined}],
    ['Total Qty 4\nTotal 33.34\nGST 5% 1.66\nNet Payable Rs. 35.00', {amount: 3500, currency: undefined}],
    ['Total $35.00\nTotal includes GST $3.18\nGST included in total $3.18', {amount: 3500, currency: undefined}],
    ['Total IVA incl. 35,00 €\nTotal IVA 6,07 €', {amount: 3500, currency: 'EUR'}],
    ['Total TTC 35,00 €\nTotal HT 29,17 €', {amount: 3500, currency: 'EUR'}],
    ['Sous-total 29,17 €\nNet à payer 35,00 €', {amount: 3500, currency: 'EUR'}],
    ['TOTAL 40,00 €\nREMISE 5,00 €\nNET A PAYER 35,00 €', {amount: 3500, currency: 'EUR'}],
    ['TOTAL 40,00 €\nDTO 5,00 €\nA PAGAR 35,00 €', {amount: 3500, currency: 'EUR'}],
    ['Total incl. VAT €35.00\nTotal before VAT €29.17', {amount: 3500, currency: 'EUR'}],
    ['Total taxi fare €35.00\nTotal taxable €29.17', {amount: 3500, currency: 'EUR'}],
    ['Total JPY 1,200 (incl. tax 109)', {amount: 120000, currency: 'JPY'}],
    ['Total ¥980 (incl. tax ¥89)', {amount: 98000, currency: undefined}],
    ['Total (2 nights incl. breakfast) €35.00', {amount: 3500, currency: 'EUR'}],
    ['Total CHF 1’234.50', {amount: 123450, currency: 'CHF'}],
    ['Total 2 500 Kč', {amount: 250000, currency: 'CZK'}],
    ['Total 1.000,00 190,00 1.190,00 €', {amount: 119000, currency: 'EUR'}],
    ['Total 40,00\nTotal 35,00\nIVA BASE CUOTA\nTOTAL 31,82 3,18', {amount: 3500, currency: undefined}],
    ['Item total $50.00\nTotal $35.00 (you saved $15.00)', {amount: 3500, currency: undefined}],
    ['Total 12,50EUR', {amount: 1250, currency: 'EUR'}],
    ['Total -------- $35.00', {amount: 3500, currency: undefined}],
    ['Zwischensumme 29,17\nSumme EUR 35,00\nSumme MwSt 5,83\nGegeben 50,00', {amount: 3500, currency: 'EUR'}],
    ['Gesamtbetrag netto 29,17 €\nGesamtbetrag 35,00 €\nMwSt. gesamt 5,83 €\nNetto gesamt 29,17 €', {amount: 3500, currency: 'EUR'}],
    ['Subtotale 29,17\nTotale € 35,00', {amount: 3500, currency: 'EUR'}],
    ['Totaal 35,00 €\nTotaal BTW 6,07 €', {amount: 3500, currency: 'EUR'}],
    ['SUMA PLN 35,00\nSUMA PTU 6,54', {amount: 3500, currency: 'PLN'}],
    ['小計 ¥1,091\n合計 ¥1,200\n消費税額合計 ¥109', {amount: 120000, currency: undefined}],
    ['价税合计 ¥35.00', {amount: 3500, currency: undefined}],
    ['金额：￥35.00', {amount: 3500, currency: undefined}],
    ['总金额 40.00元\n应付金额 35.00元', {amount: 3500, currency: undefined}],
    ['Total TTC 35,00 €\nTVA totale 5,83 €', {amount: 3500, currency: 'EUR'}],
    ['Rechnungsbetrag 35,00 €\nIm Rechnungsbetrag enthaltene Umsatzsteuer 5,59 €', {amount: 3500, currency: 'EUR'}],
    [
        'Summe 35,00 €\nSumme Umsatzsteuer 5,59 €\nRabatt gesamt 3,00 €\nRechnungsbetrag abzgl. 2% Skonto 34,30 €',
        {amount: 3500, currency: 'EUR'},
    ],
    ['Rechnung gesamt 35,00 €', {amount: 3500, currency: 'EUR'}],
    ['Importo totale 35,00 €\nTotale sconti 3,00 €', {amount: 3500, currency: 'EUR'}],
    ['Prezzo totale 35,00 €', {amount: 3500, currency: 'EUR'}],
    ['Total 35,00 €\nTotal économies -5,00 €\nTotal descuentos 5,00 €\nDiscount total 5,00 €', {amount: 3500, currency: 'EUR'}],
    ['Totaal incl. btw € 35,00\nTotaal excl. btw € 28,93\nTotal sin IVA 28,93\nTotal H.T. 28,93', {amount: 3500, currency: 'EUR'}],
    ['Total (excl. VAT) £29.17\nInc. VAT total £35.00\nTotal ex VAT £29.17', {amount: 3500, currency: 'GBP'}],
    ['Subtotal $32.00\nAfter-tax total $35.00', {amount: 3500, currency: undefined}],
    ['Item total $30.00\nPromotion -$18.00\nOrder total $12.00', {amount: 1200, currency: undefined}],
    ['Valor total R$ 38,00\nDescontos R$ 3,00\nValor a pagar R$ 35,00', {amount: 3500, currency: 'BRL'}],
    ['税込合計 1,200円\n税抜合計 1,091円\n内税合計 109円', {amount: 120000, currency: 'JPY'}],
    ['과세 합계 31,818원\n합 계 35,000원\n공급가액 합계 31,818원\n할인 합계 20,000원', {amount: 3500000, currency: 'KRW'}],
    ['결제금액 ₩35,000\n받은금액 50,000', {amount: 3500000, currency: 'KRW'}],
    ['Total -12,00 €', undefined],
    ['Total −12,00 €', undefined],
    ['Subtotal 12.00\nSous-total 12,00', undefined],
    ['Total tax 2.00\nTax total 2.00\nTVA totale 2,00\nMwSt. gesamt 2,00', undefined],
    ['Total -$12.00', undefined],
    ['Total $12.00-', undefined],
    ['合計 ¥12,000-', {amount: 1200000, currency: undefined}],
    ['Refund total £12.00\nTotal refund £12.00', undefined],
    ['Refund receipt\nTotal £12.00', undefined],
    ['Credit note CN-0042\nTotal £12.00', undefined],
    ['Gutschrift Nr. 2026-12\nSumme 12,00 €', undefined],
    ['Total £35.00\nRefund within 30 days', {amount: 3500, currency: 'GBP'}],
    ['Total $52.00\n18%: (Tip $8.64 Total $60.64)\n20% Tip = $9.60, Total = $61.60', {amount: 5200, currency: undefined}],
    ['Total $52.00\n[ ] 18%: $9.36 Total: $61.36\nTip 20% = $10.40 Total = $62.40', {amount: 5200, currency: undefined}],
    ['VAT 20% £5.83 Total £35.00\nTotal per passenger £17.50', {amount: 3500, currency: 'GBP'}],
    ['20% £29.17 £5.83 Total £35.00', {amount: 3500, currency: 'GBP'}],
    ['TOTAL BRUT 40,00 €\nREMISE 5,00 €\nTOTAL NET 35,00 €', {amount: 3500, currency: 'EUR'}],
    ['Total charges $35.00\nTotal payments -$35.00', {amount: 3500, currency: undefined}],
    ['Total R$ 35,00\nTotal por pessoa R$ 17,50\nTotal dos tributos R$ 12,00', {amount: 3500, currency: 'BRL'}],
    ['总计：35.00\n共计节省 12.00', {amount: 3500, currency: undefined}],
    ['合計 ¥1,200\n8%対象合計 ¥500', {amount: 120000, currency: undefined}],
    ['Totaalprijs € 35,00', {amount: 3500, currency: 'EUR'}],
    ['Total to follow', undefined],
])('"%s" reads as %o', (text, expected) => {
    // The address of somebody else's file is no merchant, nor is an endless line
    const address = '/files/0b5ad0d5-9a3e-4c1f-8a52-6f1e2d3c4b5a/plan.txt';
    // Each row also has to get past the headings, the address and the endless line to find the
    // merchant and the day. An expected undefined stays undefined through the `&&`, so a merchant
    // and a day without a total must not give a partial reading. `toEqual` takes a currency of
    // undefined and a missing one for the same.
    expect(
        readLines(['Receipt', '영수증', '請求書', address, 'x'.repeat(100_000), 'Hotel Norr', '4 May 2026', ...text.split('\n')]),
    ).toEqual(expected && {merchant: 'Hotel Norr', created: '2026-05-04', ...expected});
});

// A day in numbers counts where it can be read in one way only: 12/28/2026 has no month 28, and
// 12/12/2026 is the same both ways, but 01/04/2027 stays open. The currency can settle it, with
// the month first for USD and the day first for GBP, while CAD settles nothing. Another day on the
// receipt weighs more: 28/11/2026 can only start with the day, so 02/12/2026 beside it is 2
// December even with USD. Read as 26 December 2028, 26.12.28 would lie ahead of the clock, so its
// year comes first.
test.each([
    ['28.12.2026 14:05', '2026-12-28'],
    ['4.1.2027', '2027-01-04'],
    ['28-DEC-2026 14:05', '2026-12-28'],
    ['28-DEC-26 14:05', '2026-12-28'],
    ['Dec. 28, 2026', '2026-12-28'],
    ['December 28th, 2026', '2026-12-28'],
    ['12/28/2026', '2026-12-28'],
    ['28/12/2026', '2026-12-28'],
    ['12/12/2026', '2026-12-12'],
    ['01/04/2027', undefined],
    ['13/28/2026', undefined],
    ['2027年1月4日 22:14', '2027-01-04'],
    ['2026/12/28(月)', '2026-12-28'],
    ['2026년 12월 28일 14:02', '2026-12-28'],
    ['発行日 令和８年１２月２８日', '2026-12-28'],
    ['2026. 12. 28.', '2026-12-28'],
    ['03-2026-1228', undefined],
    ['© 2026 - 14-16 Quay Street, 28/12/2026', '2026-12-28'],
    ['No. 2026-10-14 of 28.12.2026', '2026-12-28'],
    ['Tel. 0800-12-34, 28.12.2026', '2026-12-28'],
    ['Faktura nr FV 15/12/2026, 2026-12-28', '2026-12-28'],
    ['FV/15/12/2026, 28.12.2026', '2026-12-28'],
    ['2026-12-28, returns until 31.01.2027', '2026-12-28'],
    ['28 décembre 2026, payable le 31/01/2027', '2026-12-28'],
    ['Zahlbar bis 31.01.2027', undefined],
    ['28. Dez. 2026', '2026-12-28'],
    ['28 DE DEZEMBRO DE 2026', '2026-12-28'],
    ['28 grudnia 2026 r.', '2026-12-28'],
    ['1º de enero de 2027', '2027-01-01'],
    ['Mesa 4 28-12-26 14:32', '2026-12-28'],
    ['26.12.28', '2026-12-28'],
    ['01/04/26', undefined],
    ['Tel. 22-10-04', undefined],
    ['Check-in 15 March 2027, booked 28 Dec 2026', '2026-12-28'],
    ['Fällig am 19.01.2027, Rechnung vom 28.12.2026', '2026-12-28'],
    ['01/04/2027, member since 28/12/2019', undefined],
    ['1 Nov 2026 to 30 Nov 2026\nInvoice date: 28/12/2026', '2026-12-28'],
    ['Paid 28 Dec 2026\nNext invoice date: 4 Jan 2027', '2026-12-28'],
    ['Vertrag vom 15.03.2024\nRechnungsdatum 28.12.2026', '2026-12-28'],
    ["Du 01/11/2026 au 30/11/2026\nDate d'émission : 28/12/2026", '2026-12-28'],
    ['Billing period 20 Nov-19 Dec 2026', '2026-12-19'],
    ['no day', undefined],
    ['11/04/2026', '2026-11-04', 'USD'],
    ['28/11/2026', '2026-11-28', 'USD'],
    ['04.11.2026', '2026-11-04', 'USD'],
    ['11/04/26', '2026-11-04', 'USD'],
    ['04/11/2026', '2026-11-04', 'GBP'],
    ['04/11/2026', undefined, 'CAD'],
    ['Issued 02/12/2026, arrival 28/11/2026', '2026-12-02', 'USD'],
    ['Valid from 01/12/2026, paid 2026-12-28', '2026-12-28', 'EUR'],
    ['Valid from 01/12/2026, 28/12/26 14:05', '2026-12-28', 'EUR'],
    ['Numer faktury: 3/12/2026, data faktury: 28.12.2026', '2026-12-28', 'PLN'],
])('a receipt of "%s" is one of %s', (text, created, currency = '') => {
    // The total has to be there, since lines without one give no reading and so no day either.
    expect(readLines(['Hotel Norr', ...text.split('\n'), 'Total 35.00'], currency)?.created).toBe(created);
});

test('neither the day nor the customer of a receipt is its merchant', () => {
    // The third line names the customer, which the 様 at its end shows, so the shop is the line
    // after it. Of the two totals the one with tax counts, although the one without comes last:
    // ¥1,320 gives 132000.
    const lines = ['領収書', '2026年12月30日(水) 18:42', '宮本春香 様', '山田商店', '合計（税込） ¥1,320', '合計（税抜） ¥1,200'];
    expect(readLines(lines)).toMatchObject({merchant: '山田商店', amount: 132000});
    // Each of these holds a day and at most a label, a weekday or a time, in several languages.
    // None of that is a name.
    const days = [
        'Order date: 12/28/2026 7:42 PM',
        'Date paid December 28, 2026',
        'Rechnungsdatum 28.12.2026',
        '日期 2026年12月28日',
        'Montag, 28. Dezember 2026',
        'Le 28/12/2026 à 13:12',
    ];
    // A day beside a name doesn't rule the line out, and the merchant keeps the line as it stands,
    // day included.
    expect(readLines(['Receipt', ...days, 'Hotel Norr, 28 Dec 2026', 'Total 35.00'])?.merchant).toBe('Hotel Norr, 28 Dec 2026');
});

test('a Chinese invoice is one of its seller', () => {
    // The third line holds two names behind the same label, the buyer first and the seller second.
    // The label of the goods ends in the same two characters and must not pass for a third name.
    // The line below splits the sum into 283.02 and 16.98 of tax, and only the last one states the
    // 300.00 that was paid.
    const invoice = [
        '电子发票（普通发票）',
        '开票日期： 2026 年 12 月 30 日',
        '名称：蜀茶餐饮 名称：成都竹叶青茶业 项目名称：绿茶',
        '合 计 ¥283.02 ¥16.98',
        '价税合计（大写） 叁佰圆整 （小写） ¥300.00',
    ];
    expect(readLines(invoice)).toMatchObject({amount: 30000, merchant: '成都竹叶青茶业', created: '2026-12-30'});
});

// Each "|" stands for a line break. The seller may be on the line below its label, behind it,
// after the buyer, or under the labels of both side by side. A place of issue, a mark that the
// bill is paid and a reference number come before the name in some rows and must be passed over.
test.each([
    'Faktura nr 12|Data wystawienia: 28.12.2026|Termin płatności: 11.01.2027|Sprzedawca:|Ćma s.c.|Nabywca:|Krasnal',
    'Wrocław, dnia 28.12.2026|Nabywca: Krasnal|Sprzedawca: Ćma s.c.',
    'Faktura nr 12|Miejsce wystawienia: Wrocław|Data wystawienia: 28.12.2026|Sprzedawca Nabywca|Ćma s.c.',
    'Invoice|Date of issue: 28 Dec 2026|Ćma s.c. Bill to',
    'Facture|Payé|Vendu par : Ćma s.c.|Date de facture 28/12/2026',
    'Rechnung|Bezahlt|Referenznummer 5Q8|Verkauft von Ćma s.c.|Rechnungsdatum 28.12.2026',
])('neither a heading nor a labelled day is the merchant of "%s"', (text) => {
    // The rows have no total of their own, so one is added to get a reading. In the first row the
    // due day, 11.01.2027, lies ahead of the clock and is not taken.
    expect(readLines([...text.split('|'), 'Total 35.00'])).toMatchObject({merchant: 'Ćma s.c.', created: '2026-12-28'});
});

test('an endless word beside a total holds nobody up', () => {
    // A pattern that tries again from each letter would need steps in the order of the square of
    // 500,000, and the test would run out of time. The long refund line comes after the total and
    // doesn't cancel it.
    expect(readLines([`Total ${'x'.repeat(500_000)} 5.00`, `Refund${'-'.repeat(200_000)}`])?.amount).toBe(500);
});

test('a total without a currency is read in the one that the user chose', () => {
    // The dinar has three decimals, so 12.500 is twelve and a half, or 1250 hundredths. The dollar
    // has two, so the point there parts the thousands and the result is 1250000. The card number
    // behind it is no amount.
    expect(['KWD', 'USD'].map((currency) => readLines(['Hotel Norr', 'Total 12.500 by card 4242'], currency)?.amount)).toEqual([
        1250, 1250000,
    ]);
});

// The keys are currencies that the user chose, the values what the receipt says about them.
// Undefined means that it names none for certain, as when the sign fits the choice: ¥ leaves JPY
// and CNY alone but turns USD into JPY. Where a sign rules the choice out and could mean several
// others, as kr does with USD, there is no reading. A sign elsewhere on the receipt helps only if
// it points one way, so £ and € together decide nothing. The end of "VISA$" must not pass for the
// Australian A$.
test.each([
    ['Total ¥3,500', {USD: 'JPY', JPY: undefined, CNY: undefined}],
    ['Total $35.00', {EUR: 'USD', CAD: undefined}],
    ['Total 350 kr', {USD: 'nothing', NOK: undefined}],
    ['Total ￥3,500', {USD: 'JPY', JPY: undefined}],
    ['Total ₺350', {USD: 'nothing', TRY: undefined}],
    ['Total R$ 35,00', {USD: 'BRL'}],
    ['TOTAL 120,00 DH', {EUR: 'MAD', AED: 'AED'}],
    ['Total Dhs 120.00', {EUR: 'nothing', AED: 'AED', MAD: 'MAD'}],
    ['Total 112.500 FCFA', {CHF: 'XOF', XAF: 'XAF'}],
    ['Total F CFA 112 500', {CHF: 'XOF', XOF: 'XOF'}],
    ['Total 112 500 Fcfa', {CHF: 'XOF'}],
    ['Total US $35.00', {CAD: 'USD', USD: 'USD'}],
    ['Total CAD $35.00', {CAD: 'CAD', USD: 'CAD'}],
    ['Total (MXN): $350.00', {USD: 'MXN'}],
    ['Total CDN $35.00', {USD: 'CAD'}],
    ['Total CAD -$35.00', {USD: 'nothing'}],
    ['Total $48.00 CAD ($35.00 USD)', {USD: 'CAD'}],
    ['Total GH₵35.00', {GHS: 'GHS'}],
    ['Total €30.00 ($35.00)', {USD: undefined, EUR: 'USD'}],
    ['Total USD 35.00 (EUR 30.00)', {USD: 'USD'}],
    ['Total EUR 30.00 ($35.00)', {EUR: 'USD'}],
    ['Paid by VISA$35.00, total', {USD: undefined}],
    ['Prezzo (€)\nTotal 35,00', {USD: 'EUR'}],
    ['CHF\nTotal 35,00\nEUR 33,10', {CHF: undefined}],
    ['Kaffe 45 kr\nTotal 350,00\nEUR 31,20', {SEK: undefined}],
    ['绿茶 ￥20.00\n合计 35.00', {CNY: undefined}],
    ['Tea $5.00, deposit 5¢\nTotal 35.00', {EUR: 'USD', CAD: undefined}],
    ['Tea £5.00\nTotal 35.00\n€1 = £0.87', {USD: undefined}],
])('"%s" is taken for the chosen currency only where that is written so', (line, expected) => {
    // Without this fallback a missing reading and one without a currency would both come out as
    // undefined.
    const readFor = (chosen: string) => readLines(['Hotel Norr', ...line.split('\n')], chosen) ?? {currency: 'nothing'};
    expect(Object.fromEntries(Object.keys(expected).map((chosen) => [chosen, readFor(chosen).currency]))).toEqual(expected);
});

// Both contents show a total in plain letters, which must not be picked out of the raw bytes of a
// picture or of a PDF that can't be opened. The thread answers a damaged PDF with an empty list of
// lines.
test.each([
    ['photo.png', 'Total 5.00'],
    ['broken.pdf', '%PDF-1.7 Total 5.00'],
])('nothing is made up for %s', async (name, content) => {
    expect(await readReceipt(name, {type: '', bytes: Buffer.from(content)})).toBeUndefined();
});

test('a receipt that came as plain text is read too', async () => {
    // In this encoding £ is one byte that is not valid UTF-8 by itself, so GBP comes out only if
    // the bytes are decoded another way. The tabs and the Windows line ends have to be coped with
    // too.
    const bytes = Buffer.from('VetSupply Co\r\n2026-12-28\r\nGloves\t15.50\r\nTotal\t£35.50\r\n', 'latin1');
    const expected = {amount: 3550, currency: 'GBP', merchant: 'VetSupply Co', created: '2026-12-28'};
    // The ending is in capitals on purpose. Only the listed fields are compared, so a reading may
    // hold more than these.
    expect(await readReceipt('Receipt.TXT', {type: 'text/plain', bytes})).toMatchObject(expected);
});

test('receipts are read behind a damaged file, and behind a small one that unpacks to very much, which is given up for good', async () => {
    // Makes a PDF with one readable total and a second stream that unpacks to the given number of
    // blanks. For 640 that takes 10 bytes, five pairs of 128 blanks each; for 640,000,000 it takes
    // 10,000,000 bytes, which deflate shrinks again because they repeat.
    const save = async (blanks: number) => {
        const document = await PDFDocument.create();
        const page = document.addPage();
        page.drawText('Total EUR 12.40');
        // Two bytes stand for 128 blanks
        const content = deflateSync(Buffer.alloc(blanks / 64, Buffer.from([129, 32])));
        // The filters are undone in this order: first deflate, then the run lengths. The name has
        // a capital because it becomes the key in the PDF.
        const Filter = ['FlateDecode', 'RunLengthDecode'];
        // As part of the page's content the stream has to be unpacked before the text of the page
        // is known. Blanks there draw nothing, so the total stays the only text.
        page.node.addContentStream(document.context.register(document.context.stream(content, {Filter})));
        return {type: '', bytes: Buffer.from(await document.save())};
    };
    // The thread gives up above 256,000,000 bytes, so the first file goes far beyond the limit and
    // the second stays far below it.
    const [long, short] = await Promise.all([save(640_000_000), save(640)]);
    // Its reader fails once more after it has given it up
    const damaged = {
        type: '',
        bytes: Buffer.from('%PDF-1.7\n1 0 obj<</Kids[x 5 0 R]/Count 2\n2 0 obj<</Pages 1 0 R<5 0 obj<</<<>/Root 2 0 R>>'),
    };
    // All four are asked for at once, with a short file behind each one that goes wrong. The
    // readings come back in the order of the files.
    const readings = await Promise.all([damaged, short, long, short].map((file) => readReceipt('receipt.pdf', file)));
    // The last 1240 shows that the large file spoils nothing for its successor: the count of
    // unpacked bytes starts again at 0 with each file.
    expect(readings.map((reading) => reading?.amount)).toEqual([undefined, 1240, undefined, 1240]);
    // Watched only from here on, so that the files sent above don't count.
    const send = vi.spyOn(Worker.prototype, 'postMessage');
    // The same content under another name is still refused, so the refusal doesn't hang on the
    // name.
    expect(await readReceipt('long.pdf', long)).toBeUndefined();
    // Nothing went to the thread, so the answer came from what was remembered and the costly
    // unpacking wasn't tried again.
    expect(send).not.toHaveBeenCalled();
});
