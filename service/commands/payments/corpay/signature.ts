/*
 * Shows a page on which a direct debit form is signed, and makes the signed copy as a PDF.
 * `signForm` answers according to `choice`: with none that it knows, it shows the page, whose
 * buttons carry the three choices. Signing changes no stored data here; the client gets a file to
 * upload in a later step.
 */
import {PageSizes, PDFDocument} from 'pdf-lib';
import {refuse} from '../../../access';
import {trialPage} from '../../../answers';
import {timeNow} from '../../../store/clock';
import type {Answer, Call, SentFile} from '../../../Command';

async function drawSignedForm(title: string, lines: string[]): Promise<SentFile> {
    const document = await PDFDocument.create();
    const page = document.addPage(PageSizes.A4);
    // The built-in font has no other letters
    const text = lines.join('\n').replaceAll(/[^\n -~]/g, '?');
    // Positions count in points from the bottom left corner, so 770 is near the top of the page.
    // The text width of 495 leaves margins of 50 on both sides of an A4 page, which is about 595
    // wide.
    page.drawText(title, {x: 50, y: 770, size: 20});
    page.drawText(text, {x: 50, y: 730, size: 12, lineHeight: 20, maxWidth: 495});
    return {name: `${title} (trial).pdf`, type: 'application/pdf', bytes: Buffer.from(await document.save())};
}

/** Stands in for the e-signature service: signing hands out the copy that the set-up asks for. */
export function signForm(call: Call<'choice' | 'currency'>): Answer {
    const {service, accountID, text} = call;
    // The title heads the page and the form, and names the file as well, as in 'Direct Debit
    // Arrangement (trial).pdf'.
    const title = text('currency') === 'AUD' ? 'Direct Debit Arrangement' : 'ACH authorization form';
    switch (text('choice')) {
        case 'sign':
            // The drawing is handed over as a promise and not awaited, so this function itself
            // stays synchronous.
            return {
                comingDownload: drawSignedForm(title, [
                    'The payment provider may withdraw funds from the business bank account that is being connected.',
                    `Signed by ${service.accounts.loginOf(accountID)} on ${timeNow().slice(0, 10)}.`,
                    'This is a trial copy. It binds nobody.',
                ]),
            };
        case 'fail':
            return refuse('The form could not be signed. Open it again from Tallivo to try once more.');
        case 'leave':
            return trialPage(call, {title, text: 'Nothing was signed. You can close this page and return to Tallivo.'});
        // The first visit has no choice yet and ends here, as does a choice that is not known.
        default:
            return trialPage(call, {
                title,
                text: 'This page stands in for the e-signature service: the signature binds nobody. Sign to download your copy, then upload it in Tallivo.',
                buttons: [
                    {label: 'Sign and download', choice: 'sign'},
                    {label: 'Simulate an error', choice: 'fail'},
                    {label: 'Leave', choice: 'leave'},
                ],
            });
    }
}
