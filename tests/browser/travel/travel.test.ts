/*
 * Walks through travel booking in the browser: accepting terms, booking on the site that opens in
 * a page of its own, and setting travel up for a workspace. The tests click as a person would and
 * then check the service's journal, which shows the commands that really arrived and their
 * answers. Where a test needs a special starting point, it changes the service's world or sends a
 * command directly before the browser signs in.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import {setUpClient} from '../harness';
import {TestClient} from '../../../service/TestClient';

const client = setUpClient();
const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).last();

/**
 * Gives the page that opens after the terms are accepted. The wait is set up before the click, or
 * a page that opens at once would be missed.
 */
async function acceptTerms(page: Page) {
    await page.getByRole('checkbox', {name: 'I agree to the terms'}).click();
    const opened = client.context.waitForEvent('page');
    await button(page, 'Continue').click();
    return opened;
}

test('somebody accepts the terms, books all four kinds and opens the trip', async () => {
    const page = await client.signIn();
    await page.goto(new URL('/travel', page.url()).href);
    await page.getByTestId('MyTripsPage').getByText('Trip to Copenhagen').waitFor();
    await button(page, 'Book travel').click();
    await page.getByTestId('TravelTermsPage').waitFor();
    // Pressed without ticking the box, to see the form object before anything is sent.
    await button(page, 'Continue').click();
    await page.getByText('You must agree').waitFor();
    const site = await acceptTerms(page);
    for (const kind of ['flight', 'hotel', 'car', 'train']) {
        await button(site, `Book a ${kind}`).click();
        await site.getByText('Booked with').waitFor();
    }
    // A second car for the same trip is turned down, while the four different kinds went through.
    await button(site, 'Book a car').click();
    await site.getByText('This trip has its car already').waitFor();

    // The bookings were made in the other page, so this one is brought back before it is used.
    await page.bringToFront();
    await page.getByTestId('MyTripsPage').getByText('Trip to Berlin').click();
    await page.getByTestId('TripDetailsView').getByText('$833.00').waitFor();
    await button(page, 'BGO to BER').click();
    await page.getByTestId('TripDetailsPage').getByText('Berlin Airport (BER)').waitFor();
    await page.goto(new URL('/r/4100000000000005', page.url()).href);
    await page.getByTestId('slip').filter({hasText: 'Trip to Berlin'}).waitFor();
    await page.goto(new URL('/search?q=type:trip', page.url()).href);
    await page.getByText('Skarv Air').waitFor();
    // Exactly one command: the press without the box ticked sent none.
    await expect.poll(() => client.service.journal.of('AcceptSpotnanaTerms')).toHaveLength(1);
});

test('a holder answers the question about a charge', async () => {
    const page = await client.signIn('omar@harborandpine.studio');
    await page.getByText('Valetor').first().click();
    await button(page, 'Yes, I do').click();
    await page.getByTestId('report-screen').getByText('reactivated card x7320').waitFor();
    // Matching against a list of one also checks the length, so a second answer to the charge
    // would fail.
    await expect.poll(() => client.service.journal.of('ResolveFraudAlert')).toMatchObject([{jsonCode: 200}]);
});

test('an admin sets travel up: review, address, terms', async () => {
    const page = await client.signIn('mira@lumenprint.example');
    await page.goto(new URL('/travel', page.url()).href);
    await button(page, 'Book travel').click();
    await button(page, 'Got it').click();
    await page.getByText('In this trial nobody reviews travel').first().waitFor();
    // The first press led to the review; once that is dismissed, the same button goes on to the
    // address.
    await button(page, 'Book travel').click();
    await page.getByTestId('AddressPage').getByText('Country').click();
    // Albania in sight shows that the list of countries has opened, so the search text goes to the
    // right field.
    await page.getByText('Albania', {exact: true}).waitFor();
    await page.getByRole('textbox', {name: 'Country'}).fill('Norway');
    await page.getByText('Norway', {exact: true}).click();
    for (const [label, value] of Object.entries({
        'Address line 1': 'Kaia 1',
        'State / Province': 'Vestland',
        City: 'Bergen',
        'Zip / Postcode': '5003',
    })) {
        await page.getByLabel(label).fill(value);
    }
    await button(page, 'Save').click();
    // The site's booking button proves that the terms led through to the page that opened.
    await button(await acceptTerms(page), 'Book a flight').waitFor();
    // Until the command arrives the list is empty and the optional access gives undefined, so the
    // poll goes on.
    await expect.poll(() => client.service.journal.of('AcceptSpotnanaTerms')[0]?.parameters).toMatchObject({domain: 'lumenprint.example'});
});

test('with two domains the admin chooses one, and may set up only their own', async () => {
    const {world} = client.service;
    const mira = await TestClient.signIn(client.service, 'mira@lumenprint.example');
    // Asks for access without the browser, so the page starts beyond the review that the test
    // above clicks through.
    await mira.send('RequestTravelAccess');
    // The added admin's login brings in inkworks.example as the second domain, and the address
    // spares the walk through the address form.
    world.change((change) =>
        change.merge('policy_7A10C0FFEE0D1E02', {
            address: {city: 'Bergen'},
            employeeList: {'ada@inkworks.example': {email: 'ada@inkworks.example', role: 'admin'}},
        }),
    );
    const page = await client.signIn('mira@lumenprint.example');
    await page.goto(new URL('/travel', page.url()).href);
    await button(page, 'Book travel').click();
    await page.getByTestId('DomainSelectorPage').getByText('inkworks.example').click();
    await button(page, 'Continue').click();
    await page.getByRole('checkbox', {name: 'I agree to the terms'}).click();
    await button(page, 'Continue').click();
    await page.getByTestId('DomainPermissionInfoPage').getByText('inkworks.example').waitFor();
    // The name in the address holds markup, encoded for the path. It must appear as the literal
    // text <i>x and not turn into an element.
    await page.goto(new URL(`/travel/domain-permission/${encodeURIComponent('<i>x')}/info`, page.url()).href);
    await page.getByText('<i>x').waitFor();
    await button(page, 'Got it').click();
    await page.getByTestId('DomainPermissionInfoPage').waitFor({state: 'hidden'});
    // The command does reach the service, which answers 403: the choice of a foreign domain is
    // refused there and not merely in the page.
    await expect
        .poll(() => client.service.journal.of('AcceptSpotnanaTerms'))
        .toMatchObject([{jsonCode: 403, parameters: {domain: 'inkworks.example'}}]);
    // A trip address that leads to nothing must end at the message for a missing page.
    await page.goto(new URL('/r/4100000000000090/trip/0', page.url()).href);
    await page.getByText("Hmm... it's not here").first().waitFor();
});

test('somebody without a default workspace makes one for travel', async () => {
    // Cleared before the sign-in, so the browser never loads a default workspace.
    client.service.world.change((change) => change.setOwn(5112, 'nvp_tallivo_activePolicyID', null));
    const page = await client.signIn('omar@harborandpine.studio');
    await page.goto(new URL('/search?q=type:trip', page.url()).href);
    await button(page, 'Book travel').waitFor();
    await button(page, 'Book travel').click();
    await page.getByTestId('PublicDomainErrorPage').waitFor();
    // Goes straight to the confirmation step of the upgrade, as the error page above ends the
    // ordinary way.
    await page.goto(new URL('/travel/upgrade/workspace/confirmation', page.url()).href);
    // Opens the choice of currency through the one now shown, then takes another.
    await page.getByTestId('WorkspaceConfirmationPage').getByText('USD').click();
    await page.getByText(/^UAH/).click();
    await button(page, 'Create workspace').click();
    await page.getByTestId('MyTripsPage').waitFor();
    await expect.poll(() => client.service.journal.of('CreateWorkspace')).toMatchObject([{jsonCode: 200}]);
});
