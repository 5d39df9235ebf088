/*
 * Checks a converter between markdown and HTML in both directions, along with its plain text, its
 * shortening of HTML and its comparison of links. A table of fixed pairs is run there, back and
 * there again; a repeatable random mixture then looks for combinations that the table lacks.
 * Pasted HTML is tested in one direction only, and the remaining tests cover options, failure and
 * running time. They share one parser and so count on it carrying nothing over from one call to
 * the next; the logger, which belongs to the class, has to be put back by the test that changes
 * it.
 */
import {expect, test, vi} from 'vitest';
import {TallivoMark} from '.';

/**
 * Used by all tests but the one that breaks a rule, which builds a parser of its own so that this
 * one stays whole.
 */
const parser = new TallivoMark();

/**
 * What is typed, the HTML it becomes, and the markdown that it comes back as where that differs: links come back with
 * their brackets, so that an edit can take them away. "<a x>" stands for the start of a web link to x.
 */
const TEXTS: Array<[markdown: string, html: string, back?: string]> = [
    // marks
    ['*bold*', '<strong>bold</strong>'],
    ['_italic_', '<em>italic</em>'],
    ['~struck~', '<del>struck</del>'],
    ['*_both_*', '<strong><em>both</em></strong>'],
    ['_*both*_ ~and~ *one _two_ three*', '<em><strong>both</strong></em> <del>and</del> <strong>one <em>two</em> three</strong>'],
    ['a *b* c, *d*.', 'a <strong>b</strong> c, <strong>d</strong>.'],
    ['2 * 3 * 4', '2 * 3 * 4'],
    ['2*3*4', '2*3*4'],
    ['これは*重要*です', 'これは<strong>重要</strong>です'],
    ['好的~谢谢~ 報告_最終_版', '好的~谢谢~ 報告_最終_版'],
    ['snake_case_name', 'snake_case_name'],
    ['*open', '*open'],
    ['* item *', '* item *'],
    ['**two**', '**two**'],
    ['*a\nb*', '*a<br />b*'],
    ['*a* *b*', '<strong>a</strong> <strong>b</strong>'],
    ['"*quoted*" (_too_)', '&quot;<strong>quoted</strong>&quot; (<em>too</em>)'],
    ['*a _b* c_', '<strong>a _b</strong> c_'],
    ['*👍 done*', '<strong><emoji>👍</emoji> done</strong>'],
    ['_@ann@firm.com_', '<em><mention-user>@ann@firm.com</mention-user></em>'],
    // text
    ['a < b && c > d', 'a &lt; b &amp;&amp; c &gt; d'],
    ['it\'s "so" `odd', 'it&#x27;s &quot;so&quot; &#x60;odd'],
    ['a\nb\n\nc', 'a<br />b<br /><br />c'],
    ['  two  spaces', '  two  spaces'],
    ['<b>no tag</b>', '&lt;b&gt;no tag&lt;/b&gt;'],
    ['&lt; stays', '&amp;lt; stays'],
    ['\\*none\\*', '\\<strong>none\\</strong>'],
    // code
    ['`x = *1*`', '<code>x = *1*</code>'],
    ['`a` and `b`', '<code>a</code> and <code>b</code>'],
    ['`` `', '&#x60;&#x60; &#x60;'],
    ['`a\nb`', '&#x60;a<br />b&#x60;'],
    ['```\nlet a = *1*;\n\nfoo.com\n```', '<pre>let a = *1*;\n\nfoo.com\n</pre>'],
    ['```one line```', '<pre>one line</pre>', '```\none line```'],
    ['look:\n```\n  a\n```\nafter', 'look:<br /><pre>  a\n</pre>after'],
    ['```\n> no quote\n# no heading\n```\n\nafter', '<pre>&gt; no quote\n# no heading\n</pre><br />after'],
    ['use ```x``` here', 'use &#x60;&#x60;&#x60;x&#x60;&#x60;&#x60; here'],
    ['`[a](https://b.com)`', '<code>[a](https://b.com)</code>'],
    ['```\n[a](https://b.com) @here 👍\n```', '<pre>[a](https://b.com) @here <emoji>👍</emoji>\n</pre>'],
    ['`<i>` *`bold`*', '<code>&lt;i&gt;</code> <strong><code>bold</code></strong>'],
    // headings
    ['# Title', '<h1>Title</h1>'],
    ['# Title\ntext', '<h1>Title</h1>text'],
    ['text\n# Title\n\ntext', 'text<br /><h1>Title</h1><br />text'],
    ['# *Bold* _it_ `c`', '<h1><strong>Bold</strong> <em>it</em> <code>c</code></h1>'],
    ['#no', '<mention-report>#no</mention-report>'],
    ['# ', '# '],
    ['> q\n# h', '<blockquote>q</blockquote><h1>h</h1>'],
    ['# A\n# B', '<h1>A</h1><h1>B</h1>'],
    ['not # one', 'not # one'],
    // quotes
    ['> a', '<blockquote>a</blockquote>'],
    ['> a\n> b', '<blockquote>a<br />b</blockquote>'],
    ['> a\nb', '<blockquote>a</blockquote>b'],
    ['a\n> b\n\nc', 'a<br /><blockquote>b</blockquote><br />c'],
    ['>> deep\n> less', '<blockquote><blockquote>deep</blockquote>less</blockquote>'],
    ['> a\n>> b\n>> c\n> d', '<blockquote>a<br /><blockquote>b<br />c</blockquote>d</blockquote>'],
    ['>>> three\n>> two', '<blockquote><blockquote><blockquote>three</blockquote>two</blockquote></blockquote>'],
    [
        '> *bold* `code` https://b.com',
        '<blockquote><strong>bold</strong> <code>code</code> <a https://b.com>https://b.com</a></blockquote>',
        '> *bold* `code` [https://b.com](https://b.com)',
    ],
    ['> # Title\n> text', '<blockquote><h1>Title</h1>text</blockquote>'],
    ['> a\n> \n> b', '<blockquote>a<br /><br />b</blockquote>'],
    ['>', '&gt;'],
    ['> > text', '<blockquote>&gt; text</blockquote>'],
    // links
    ['[site](https://b.com)', '<a https://b.com>site</a>'],
    ['[*bold* site](https://b.com/a_b_c)', '<a https://b.com/a_b_c><strong>bold</strong> site</a>'],
    ['[a [b] c](https://b.com/x_(y))', '<a https://b.com/x_(y)>a [b] c</a>'],
    ['[](https://b.com)', '[](<a https://b.com>https://b.com</a>)', '[]([https://b.com](https://b.com))'],
    ['[a](nothing)', '[a](nothing)'],
    ['[a](https://b.com', '[a](<a https://b.com>https://b.com</a>', '[a]([https://b.com](https://b.com)'],
    ['[two\nlines](https://b.com)', '[two<br />lines](<a https://b.com>https://b.com</a>)', '[two\nlines]([https://b.com](https://b.com))'],
    ['*[a](https://b.com)*', '<strong><a https://b.com>a</a></strong>'],
    ['[x](b.com:8080/y?z=1&w=[2]#top)', '<a https://b.com:8080/y?z=1&amp;w=[2]#top>x</a>', '[x](https://b.com:8080/y?z=1&w=[2]#top)'],
    ['[mail](mailto:ann@firm.com)', '<a href="mailto:ann@firm.com">mail</a>'],
    ['[&#91;x&#93;](https://b.com)', '<a https://b.com>&amp;#91;x&amp;#93;</a>'],
    // addresses
    ['b.com', '<a https://b.com>b.com</a>', '[b.com](https://b.com)'],
    ['see b.com.', 'see <a https://b.com>b.com</a>.', 'see [b.com](https://b.com).'],
    ['(https://b.com/a_(b))', '(<a https://b.com/a_(b)>https://b.com/a_(b)</a>)', '([https://b.com/a_(b)](https://b.com/a_(b)))'],
    ['https://b.com/x, then', '<a https://b.com/x>https://b.com/x</a>, then', '[https://b.com/x](https://b.com/x), then'],
    [
        'https://b.com/?q=1&r=2.',
        '<a https://b.com/?q=1&amp;r=2.>https://b.com/?q=1&amp;r=2.</a>',
        '[https://b.com/?q=1&r=2.](https://b.com/?q=1&r=2.)',
    ],
    ['HTTPS://B.com/Path', '<a https://b.com/Path>HTTPS://B.com/Path</a>', '[HTTPS://B.com/Path](https://b.com/Path)'],
    [
        'http://localhost:3000/x',
        '<a http://localhost:3000/x>http://localhost:3000/x</a>',
        '[http://localhost:3000/x](http://localhost:3000/x)',
    ],
    ['b.com:0', '<a https://b.com>b.com</a>:0', '[b.com](https://b.com):0'],
    ['b.nothing and e.g. this', 'b.nothing and e.g. this'],
    ['*https://b.com/a*', '<strong><a https://b.com/a>https://b.com/a</a></strong>', '*[https://b.com/a](https://b.com/a)*'],
    ['_b.com_', '<em><a https://b.com>b.com</a></em>', '_[b.com](https://b.com)_'],
    ['www.b.co.uk/~ann/', '<a https://www.b.co.uk/~ann/>www.b.co.uk/~ann/</a>', '[www.b.co.uk/~ann/](https://www.b.co.uk/~ann/)'],
    ["b.com/a'b", '<a https://b.com/a&#x27;b>b.com/a&#x27;b</a>', "[b.com/a'b](https://b.com/a'b)"],
    // letters of other languages, also where text follows without a blank
    [
        'https://exämple.com/Größe_(ü)?q=é#ö',
        '<a https://exämple.com/Größe_(ü)?q=é#ö>https://exämple.com/Größe_(ü)?q=é#ö</a>',
        '[https://exämple.com/Größe_(ü)?q=é#ö](https://exämple.com/Größe_(ü)?q=é#ö)',
    ],
    ['[site](https://exämple.com/ü)', '<a https://exämple.com/ü>site</a>'],
    [
        'köln.de, пример.рф',
        '<a https://köln.de>köln.de</a>, <a https://пример.рф>пример.рф</a>',
        '[köln.de](https://köln.de), [пример.рф](https://пример.рф)',
    ],
    ['ann@köln.de schön.und gut', 'ann@köln.de schön.und gut'],
    [
        'https://b.com/東京タワー。',
        '<a https://b.com/東京タワー>https://b.com/東京タワー</a>。',
        '[https://b.com/東京タワー](https://b.com/東京タワー)。',
    ],
    ['詳細はb.com/x12を', '詳細は<a https://b.com/x12>b.com/x12</a>を', '詳細は[b.com/x12](https://b.com/x12)を'],
    ['ann@firm.com', '<a href="mailto:ann@firm.com">ann@firm.com</a>'],
    ['ann.com@firm.com', '<a href="mailto:ann.com@firm.com">ann.com@firm.com</a>'],
    ['ftp://b.com!', '<a ftp://b.com>ftp://b.com</a>!', '[ftp://b.com](ftp://b.com)!'],
    ['1.5 and 10.30', '1.5 and 10.30'],
    [
        'https://b.com\nb.com',
        '<a https://b.com>https://b.com</a><br /><a https://b.com>b.com</a>',
        '[https://b.com](https://b.com)\n[b.com](https://b.com)',
    ],
    // mentions
    ['@ann@firm.com hi', '<mention-user>@ann@firm.com</mention-user> hi'],
    ['(@ann@firm.com)', '(<mention-user>@ann@firm.com</mention-user>)'],
    ['@here', '<mention-here>@here</mention-here>'],
    ['@heretic', '<mention-short>@heretic</mention-short>'],
    ['hi @ann, ok', 'hi <mention-short>@ann</mention-short>, ok'],
    ['了解です@annさん', '了解です<mention-short>@ann</mention-short>さん'],
    ['请看@ann@firm.com和#room-1', '请看<mention-user>@ann@firm.com</mention-user>和<mention-report>#room-1</mention-report>'],
    ['@+15551234567', '<mention-user>@+15551234567@tallivo.sms</mention-user>'],
    ['ann@firm', 'ann@firm'],
    ['#room-1 is open', '<mention-report>#room-1</mention-report> is open'],
    ['a#room', 'a#room'],
    ['#Room', '#Room'],
    ['*@here* #room', '<strong><mention-here>@here</mention-here></strong> <mention-report>#room</mention-report>'],
    // emoji
    ['👍', '<emoji>👍</emoji>'],
    ['ok 👨‍👩‍👧 🇫🇷 👍🏽!', 'ok <emoji>👨‍👩‍👧</emoji> <emoji>🇫🇷</emoji> <emoji>👍🏽</emoji>!'],
    ['*👍*', '<strong><emoji>👍</emoji></strong>'],
    ['© Firm™ ™️', '© Firm™ <emoji>™️</emoji>'],
    // media
    ['![cat](https://b.com/cat.png)', '<img src="https://b.com/cat.png" alt="cat" />'],
    ['!(https://b.com/cat.png)', '<img src="https://b.com/cat.png" />'],
    ['![film](https://b.com/a.mp4)', '<video src="https://b.com/a.mp4">film</video>'],
    ['wow! [a](https://b.com)', 'wow! <a https://b.com>a</a>'],
    ['!b.com', '!<a https://b.com>b.com</a>'],
];

// Each row is spread over the parameters, so a row of two entries leaves the third to its default:
// the markdown is then expected back exactly as typed. "%j" writes the text as JSON into the
// test's name, which keeps line breaks visible.
test.each(TEXTS)('%j', (markdown, shortHtml, back = markdown) => {
    const html = shortHtml.replace(/<a ((?:https?|ftp):[^>]*)>/g, '<a href="$1" target="_blank" rel="noreferrer noopener">');
    expect(parser.replace(markdown)).toBe(html);
    expect(parser.htmlToMarkdown(html)).toBe(back);
    expect(parser.replace(back)).toBe(html);
});

// Joins marks, blanks and whole items at random, which yields crossed, unclosed and nested marks
// that nobody would list by hand. The HTML of both passes is compared and not the markdown, since
// markdown may rightly come back in another form, such as links with brackets.
test('any mixture of marks comes back as the same HTML', () => {
    const parts = [
        '*',
        '_',
        '~',
        '`',
        '```',
        '> ',
        '>> ',
        '# ',
        '\n',
        '\n\n',
        ' ',
        'a',
        'é',
        '-',
        '[l](http://m.no)',
        'foo.com',
        '@ann@b.co',
        '@here',
        '#r',
        '👍',
        '&',
        '<',
        "'",
    ];
    // A fixed start makes every run try the same 5000 texts, so a failure can be repeated. It must
    // not be 0, from which the sequence would never move.
    let seed = 7;
    const random = (count: number) => {
        // The first call gives 7 * 48271 = 337897, which is below the modulus and stays as it is;
        // 337897 % 12 is 1, so the first text has two parts. The products stay far below 2 ** 53
        // and are therefore exact.
        seed = (seed * 48271) % 2147483647;
        return seed % count;
    };
    for (let round = 0; round < 5000; round += 1) {
        // One to twelve parts. Blanks at the ends are cut off here and again after each
        // conversion, because they are not expected to survive; a text of nothing but blanks
        // becomes empty and is tested too.
        const text = Array.from({length: 1 + random(12)}, () => parts[random(parts.length)])
            .join('')
            .trim();
        const html = parser.replace(text);
        const markdown = parser.htmlToMarkdown(html).trim();
        // The text stands on both sides only so that a failure shows which input caused it.
        expect([text, parser.replace(markdown).trim()]).toEqual([text, html.trim()]);
    }
});

// HTML from elsewhere, with what has to become of it. A blank at the edge of a mark moves outside,
// and a mark that spans a line break is closed and opened again on each line, since "*a\nb*" would
// not be read as bold. Numbering follows the list's start: from 3 the items are 3, 4 and 5, while
// lists inside begin at 1 and are not indented. Cells are joined by a blank and rows by a line
// break, and an empty cell adds nothing. Scripts vanish with their content, and a "javascript:"
// link leaves only its label.
test.each([
    ['<b>bold </b>x', '*bold* x'],
    ['<span style="font-weight: 700;">a</span> <span style="font-weight: 700">b</span> <b style="font-weight:normal;">c</b>', '*a* b c'],
    [
        '<body>\n<h2>T</h2><p>one\n two</p><ul><li>a</li><li><i>b</i></li></ul><ol><li>c</li><li>d</li></ol>\n</body>',
        '# T\none two\n- a\n- _b_\n1. c\n2. d',
    ],
    ['<div>a</div><div><br></div><div><s>b</s></div>', 'a\n\n~b~'],
    ['<blockquote>a<blockquote>b</blockquote></blockquote>', '> a\n>> b'],
    ['<pre><code>x\ny</code></pre>z', '```\nx\ny```\nz'],
    ['<a href="javascript:alert(1)">x</a><script>alert(1)</script>', 'x'],
    ['<table><tr><td>a</td><td>b</td></tr><tr><td>c</td></tr></table>', 'a b\nc'],
    // as browsers and word processors write it
    ['<meta charset="utf-8"><span>1 Main Street</span><br style="color: red;"><span>Austin</span>', '1 Main Street\nAustin'],
    [
        '<b>a<br class="x">b</b><br><pre>c<br class="x">d</pre><blockquote>e<br class="x"/>f</blockquote>',
        '*a*\n*b*\n```\nc\nd```\n> e\n> f',
    ],
    [
        '<meta charset="utf-8"><ul>\n  <li>\n    <p dir="ltr">Book\n a room</p>\n  </li>\n  <li><h3>Call</h3></li>\n</ul>',
        '- Book a room\n- Call',
    ],
    ['<ul><li><input type="checkbox"> a</li><li><ul><li><p>b</p></li></ul></li></ul>', '- a\n- b'],
    [
        '<ol start="3"><li>a<ul><li>b</li></ul></li><li><p>c</p><ol><li>d</li></ol></li><ol><li>e</li></ol><li>f</li></ol>',
        '3. a\n- b\n4. c\n1. d\n1. e\n5. f',
    ],
    ['<table><tr><th><p>a</p></th><td><p>b</p><p>c</p></td></tr><tr><td><p>d</p></td><td>e<br>f</td></tr></table>', 'a b c\nd e f'],
    ['<table><tr><td> </td><td><p>a</p><p>b</p></td></tr></table>', 'a\nb'],
    ['<table><tr><td>a</td><td><table><tr><td>b</td><td>c</td></tr><tr><td>d</td></tr></table></td></tr></table>', 'a\nb c\nd'],
    [
        '<blockquote><p>a</p><p>b</p><blockquote><p>c</p><p>d</p></blockquote><ul><li>e</li></ul></blockquote><p>f</p>',
        '> a\n> b\n>> c\n>> d\n> - e\nf',
    ],
])('pasted %j', (html, markdown) => {
    // Compared in this direction only: several kinds of HTML share one markdown, as h2 here and h1
    // above both give "# ", so the original could not be expected back.
    expect(parser.htmlToMarkdown(html)).toBe(markdown);
});

test('mentions by ID are written with the names that the caller knows', () => {
    // Three spellings of one kind of tag: closed in itself with a quoted ID, with an unquoted ID
    // and an end tag, and with a blank before the slash.
    const html = '<mention-user accountID="5"/> <mention-user accountID=6></mention-user> <mention-report reportID="9" />';
    // The names differ in what they bring along. A user's name gets its "@" from the parser, and a
    // phone number loses the domain after it, so 6 becomes "@+15551234567"; a report's name
    // already has its "#" and is used as it stands.
    const names = {accountIDToName: {5: 'ann@firm.com', 6: '+15551234567@tallivo.sms'}, reportIDToName: {9: '#admins'}};
    expect(parser.htmlToMarkdown(html, names)).toBe('@ann@firm.com @+15551234567 #admins');
    // Plain text uses the same names but drops the heading's mark, and an image is replaced by a
    // fixed word.
    expect(parser.htmlToText(`<h1>Hi</h1>${html}<br /><img src="a.png" />`, names)).toBe(
        'Hi\n@ann@firm.com @+15551234567 #admins\n[Attachment]',
    );
    // The typed entities are escaped once more in the HTML, as "&amp;#91;". Plain text undoes both
    // layers and shows the bracket, whereas the way back to markdown keeps the entity as typed.
    expect(parser.htmlToText(parser.replace('[&#91;x&#93;](https://b.com)'))).toBe('[x]');
});

test('attachments keep their attributes through an edit', () => {
    const html =
        'x<br /><br /><video src="http://localhost/f.mp4" data-tallivo-width="4">f</video> <img src="blob:x/1" alt="n" data-name="n" />';
    // Markdown has room for an address and a label only. All other attributes wait in this record,
    // which the caller owns and must hand to the later replace(). The address is the key, so two
    // attachments with the same address would share the entry written last.
    const mediaAttributeCache: Record<string, string> = {};
    const markdown = parser.htmlToMarkdown(html, {
        cacheVideoAttributes: (address, attributes) => {
            mediaAttributeCache[address] = attributes;
        },
    });
    expect(markdown).toBe('x\n\n![f](http://localhost/f.mp4) ![n](blob:x/1)');
    // The whole HTML must be equal again: the width of the video, the data-name of the image, and
    // the two line breaks before them.
    expect(parser.replace(markdown, {extras: {mediaAttributeCache}})).toBe(html);
});

test('rules can be chosen, left out, and told to keep blanks', () => {
    // Only the emoji rule runs, so the asterisks stay as they are. Escaping is no rule that the
    // filter could leave out: "<" is still turned into an entity.
    expect(parser.replace('*a* 👍 <', {filterRules: ['emoji'], shouldKeepRawInput: true})).toBe('*a* <emoji>👍</emoji> &lt;');
    // With escaping off the input counts as HTML. The emoji in the text is wrapped, but the one
    // inside the title attribute must stay bare, or the tag would be torn apart.
    expect(parser.replace('<b title="👍">👍</b>', {filterRules: ['emoji'], shouldEscapeText: false})).toBe(
        '<b title="👍"><emoji>👍</emoji></b>',
    );
    expect(parser.replace('b.com #room', {disabledRules: ['autolink', 'reportMentions']})).toBe('b.com #room');
    // Raw input keeps the blank after ">" and the line break after each block, and writes breaks
    // as "\n" instead of a br tag. Without the option the quote would be "a" without its blank,
    // and the breaks after both blocks would be gone.
    expect(parser.replace('> a\n# b\nc', {shouldKeepRawInput: true})).toBe('<blockquote> a</blockquote>\n<h1>b</h1>\nc');
});

test('a rule that fails leaves the text escaped', () => {
    const alert = vi.fn<(message: string, parameters?: unknown) => void>();
    // The logger is static and thus shared by all parsers, so the former one is kept here and set
    // again at the end.
    const before = TallivoMark.Log;
    TallivoMark.setLogger({alert});
    const broken = new TallivoMark();
    // The spy sits on this one object and not on the class. The input begins with "> " so that the
    // quote rule is reached, and its "<" shows that the fallback is escaped text rather than the
    // raw input.
    vi.spyOn(broken, 'replaceQuoteText').mockImplementation(() => {
        throw new Error('no');
    });
    expect(broken.replace('> <')).toBe('&gt; &lt;');
    expect(alert).toHaveBeenCalledWith('Error replacing text with html in TallivoMark.replace', {error: expect.any(Error)});
    TallivoMark.setLogger(before);
});

test('HTML is cut without leaving anything open or halved', () => {
    // The limit counts visible characters, not tags: "hello " is six and "wid" three, which makes
    // nine. The dots come on top of that, and the open tags are then closed from the inside out.
    expect(parser.truncateHTML('<b>hello <i>wide world</i></b> again', 9)).toBe('<b>hello <i>wid...</i></b>');
    expect(parser.truncateHTML('<b>ok</b> then', 20)).toBe('<b>ok</b> then');
    // The fifth character of this markup lies within "&amp;", so the cut moves in front of the
    // entity instead of leaving half of it.
    expect(parser.truncateHTML('ab &amp; c', 5)).toBe('ab ...');
    // Twelve characters reach only the "w" of "world"; with truncateLastWord off, the word is
    // finished before the dots. An address, as in the next case, is finished even without that
    // option.
    expect(parser.truncateHTML('hello wide world of words', 12, {truncateLastWord: false})).toBe('hello wide world...');
    expect(parser.truncateHTML('see https://foo.com/abc now', 8)).toBe('see https://foo.com/abc...');
    expect(parser.truncateHTML('<img src="a" />hi', 9, {removeImageTag: true})).toBe('hi');
});

test('links that an edit took away', () => {
    // The label "b" is still there, but its address is not, and the address decides. It is
    // reported as it stands in the HTML, with the protocol added and "&" escaped, so a caller has
    // to compare it in that form.
    expect(parser.getRemovedMarkdownLinks('[a](https://a.com) [b](b.com/x?y=1&z)', '[a](https://a.com) b')).toEqual([
        'https://b.com/x?y=1&amp;z',
    ]);
    expect(parser.getRemovedMarkdownLinks('[a](https://a.com)', '[a](https://a.com)')).toEqual([]);
});

test('unpaired tags and text for attributes', () => {
    // A bare br is accepted although it has no end tag. Tags that cross each other count as
    // unpaired even if each has its partner, and so does an image closed in itself.
    expect(['<br>', '<b>x</b>', '<b><i></b></i>', '<img />', '<b>'].map((html) => parser.containsNonPairTag(html))).toEqual([
        false,
        false,
        true,
        true,
        true,
    ]);
    // The tags become markdown and the line break is dropped, but the quotation mark stays an
    // entity; written out, it would end the attribute that holds the text.
    expect(['plain', '<b>a</b><br />&quot;'].map((html) => parser.escapeAttributeContent(html))).toEqual(['plain', '*a*&quot;']);
});

test('no hostile text takes much longer than an ordinary one', () => {
    // Repeats the part and cuts the result to exactly 10,000 characters, so that all times belong
    // to texts of one length. A part of nine characters is repeated 1112 times, which gives
    // 10,008, and the last eight are cut off.
    const fill = (part: string) => part.repeat(Math.ceil(10_000 / part.length)).slice(0, 10_000);
    // Pauses of the machine can only add time, so the shortest of three runs comes closest to the
    // real cost. Both directions are measured together.
    const timeOf = (text: string) =>
        Math.min(
            ...[1, 2, 3].map(() => {
                const start = performance.now();
                parser.htmlToMarkdown(parser.replace(text));
                return performance.now() - start;
            }),
        );
    // The yardstick is measured in the same run, so the limit moves with the speed of the machine
    // and no fixed number of milliseconds is needed.
    const ordinary = timeOf(fill('Hey @ann@b.co, see *this* at foo.com, _please_.\n> quoted `code` 👍\n'));
    // Mostly openings without an end, and pieces that nearly form a link or an address. A pattern
    // that searched on to the end of the text from each of 10,000 brackets would take about 50
    // million steps, where ordinary text needs few.
    const hostile = [
        '*',
        '_*~',
        '`',
        '```',
        '>',
        '\n>> a\n> b',
        '[',
        '[a](',
        '[a](http://x.com?(b)c',
        '!(http://a.b?',
        'a.',
        'a@',
        'a.com/{',
        'a.com/)',
        'a.com_',
        '<',
        '&',
    ];
    for (const part of hostile) {
        // A factor of 50 leaves room for uneven timing but not for time that grows with the square
        // of the length: if the ordinary text takes 4 ms, each of these must stay below 200 ms.
        // The part is included so that a failure names it.
        expect([part, timeOf(fill(part)) < ordinary * 50]).toEqual([part, true]);
    }
});
