import {addSMSDomainIfPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';

/** An address that went through several hands may be encoded more than once: "%2525" is "%" in three coats. */
const REPEATED_ENCODING = /%(25)+/g;

/** The login in an address. One that can't be decoded is taken as it stands. */
export function decodeContactMethodRouteParam(param: string): string {
    const lastPercent = Math.max(param.lastIndexOf('%'), 0);
    const tail = param.slice(lastPercent);
    let coats = tail.match(/25/g)?.length ?? 0;
    const head = param.slice(0, lastPercent).replace(REPEATED_ENCODING, (run) => {
        coats -= 1;
        return coats >= 0 ? '%' : run;
    });
    const encoded = head + tail.replace(REPEATED_ENCODING, '%');
    try {
        return addSMSDomainIfPhoneNumber(decodeURIComponent(encoded));
    } catch {
        return addSMSDomainIfPhoneNumber(param);
    }
}
