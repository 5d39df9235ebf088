/*
 * Builds one set of mail domains from two tables when the module loads, so that asking whether a
 * domain is public is a single lookup. Names with many endings are kept as one text for each name
 * and spread out: "yahoo" with "co.uk" gives "yahoo.co.uk". Whole domains come from a second list,
 * and SMS_DOMAIN joins them without its first character. The lookup is exact: a caller must pass
 * the bare domain in lower case, and "mail.yahoo.com" is not found because "yahoo.com" is. The
 * endings are split at single blanks, so a doubled blank there would put "yahoo." into the set.
 */
import {SMS_DOMAIN} from './str';

/** Mail services whose names appear under many countries. */
const WORLDWIDE: Record<string, string> = {
    yahoo: 'com ca co.id co.in co.jp co.kr co.nz co.th co.uk co.za com.ar com.au com.br com.cn com.co com.hk com.mx com.my com.pe com.ph com.sg com.tr com.tw com.ve com.vn de dk es fi fr gr ie in it nl no pl pt ro se',
    hotmail:
        'com be ca ch cl co.id co.il co.jp co.nz co.th co.uk co.za com.ar com.au com.br com.hk com.mx com.tr com.tw de dk es fi fr gr hu it nl no pl pt ro se',
    live: 'com at be ca ch cl cn co.kr co.uk co.za com.ar com.au com.mx com.my com.pt com.sg de dk fi fr ie in it jp nl no ru se',
    outlook:
        'com at be cl co.id co.il co.nz co.th com.ar com.au com.br com.gr com.pe com.tr com.vn cz de dk es fr hu ie in it jp kr lv my ph pt sa sg sk',
    gmx: 'com at ch co.uk de es eu fr li net org pl us',
    yandex: 'com by kz ru ua uz',
    aol: 'com co.uk de es fr it',
};

/**
 * Whole domains, parted by blanks or line breaks alike, so a line may be wrapped anywhere and the
 * grouping has no effect. The text begins and ends with a line break; without the trim before the
 * split, an empty string would enter the set, and an empty domain would count as public. Each word
 * between the backticks becomes an entry, so no remark can be written in here. A domain named
 * twice does no harm, as the set keeps one. Subdomains need an entry of their own, which is why
 * "vip.qq.com" stands here beside "qq.com".
 */
const OTHERS = `
gmail.com googlemail.com ymail.com rocketmail.com msn.com passport.com windowslive.com icloud.com me.com mac.com
proton.me protonmail.com protonmail.ch pm.me tutanota.com tutanota.de tutamail.com tuta.io tuta.com keemail.me fastmail.com fastmail.fm
hey.com zoho.com zohomail.com mail.com email.com usa.com europe.com consultant.com engineer.com post.com myself.com writeme.com
aim.com love.com games.com wow.com netscape.net netscape.com compuserve.com juno.com netzero.net lycos.com excite.com mailinator.com
comcast.net verizon.net att.net bellsouth.net sbcglobal.net pacbell.net ameritech.net swbell.net cox.net charter.net earthlink.net mindspring.com
optonline.net roadrunner.com rr.com twc.com centurylink.net centurytel.net embarqmail.com frontier.com frontiernet.net windstream.net suddenlink.net
q.com wowway.com ptd.net rcn.com hughes.net shaw.ca rogers.com sympatico.ca bell.net telus.net videotron.ca cogeco.ca eastlink.ca
btinternet.com btopenworld.com blueyonder.co.uk ntlworld.com virginmedia.com virgin.net talktalk.net tiscali.co.uk sky.com o2.co.uk
orange.fr wanadoo.fr free.fr laposte.net sfr.fr neuf.fr bbox.fr numericable.fr club-internet.fr alice.fr
web.de t-online.de freenet.de arcor.de online.de posteo.de mailbox.org 1und1.de vodafone.de kabelmail.de bluewin.ch hispeed.ch sunrise.ch
aon.at chello.at a1.net skynet.be telenet.be proximus.be scarlet.be ziggo.nl kpnmail.nl planet.nl home.nl xs4all.nl hetnet.nl upcmail.nl casema.nl
libero.it virgilio.it tin.it alice.it tiscali.it fastwebnet.it email.it poste.it inwind.it iol.it telefonica.net terra.es ono.com
sapo.pt netcabo.pt clix.pt iol.pt uol.com.br bol.com.br terra.com.br ig.com.br globo.com globomail.com oi.com.br r7.com
wp.pl o2.pl onet.pl op.pl interia.pl poczta.onet.pl tlen.pl gazeta.pl vp.pl seznam.cz centrum.cz email.cz volny.cz post.cz azet.sk centrum.sk zoznam.sk
freemail.hu citromail.hu indamail.hu abv.bg mail.bg dir.bg telia.com telia.se bredband.net spray.se comhem.se online.no getmail.no broadpark.no
mail.dk jubii.dk tdcadsl.dk suomi24.fi luukku.com kolumbus.fi elisanet.fi eircom.net otenet.gr forthnet.gr ukr.net i.ua meta.ua bigmir.net
mail.ru bk.ru list.ru inbox.ru internet.ru rambler.ru ya.ru narod.ru
qq.com foxmail.com 163.com 126.com yeah.net 139.com 189.cn sina.com sina.cn sohu.com tom.com aliyun.com 21cn.com vip.qq.com vip.163.com
naver.com daum.net hanmail.net nate.com docomo.ne.jp ezweb.ne.jp softbank.ne.jp i.softbank.jp nifty.com biglobe.ne.jp ocn.ne.jp goo.jp
rediffmail.com indiatimes.com sify.com in.com bigpond.com bigpond.net.au optusnet.com.au iinet.net.au tpg.com.au westnet.com.au internode.on.net
xtra.co.nz slingshot.co.nz orcon.net.nz webmail.co.za mweb.co.za telkomsa.net vodamail.co.za walla.com walla.co.il netvision.net.il bezeqint.net
prodigy.net.mx infinitummail.com fibertel.com.ar arnet.com.ar speedy.com.ar ciudad.com.ar
duck.com duckduckgo.com inbox.com hushmail.com runbox.com disroot.org riseup.net mailfence.com startmail.com ctemplar.com skiff.com relay.firefox.com
privaterelay.appleid.com guerrillamail.com 10minutemail.com yopmail.com temp-mail.org sharklasers.com trashmail.com
`;

/** Domains at which anybody can have an address, so that two people of one have nothing in common. In lower case. */
export const PUBLIC_DOMAINS_SET: ReadonlySet<string> = new Set([
    ...Object.entries(WORLDWIDE).flatMap(([name, endings]) => endings.split(' ').map((ending) => `${name}.${ending}`)),
    ...OTHERS.trim().split(/\s+/),
    // Phone numbers
    SMS_DOMAIN.slice(1),
]);
