/*
 * Renders Text and TextLink inside a theme and reads back the inline styles, the attributes and
 * the calls to handlers. The text cases settle which source of a style wins, and the link cases
 * settle what a press, a key or a modifier leads to.
 */
import {fireEvent, screen} from '@testing-library/react';
import {expect, test, vi} from 'vitest';
import {variables} from '@src/styles';
import {CustomStylesForChildrenProvider} from '@src/components/providers/CustomStylesForChildrenProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {Text} from './Text';
import {TextLink} from './TextLink';

/**
 * Sees inline styles alone; what a class adds from a stylesheet does not show here.
 */
const styleOf = (testID: string) => screen.getByTestId(testID).style;

// The last case is false although its element shows just an emoji, because the check reads strings
// and does not look inside elements.
test.each([
    ['emoji alone', '🎉 👍🏽\n❤️', true],
    ['emoji behind a direction mark', '\u2066🎉', true],
    ['emoji and letters', '🎉 done', false],
    ['digits', '118', false],
    ['a list of emoji with a gap', ['🎉', null, '👍'], true],
    ['a list with a letter', ['🎉', 'a'], false],
    ['an element', <b key="b">🎉</b>, false],
])('%s', (_name, children, isEmojiFont) => {
    renderInTheme(
        <Text testID="text" style={{fontFamily: 'Anything'}}>
            {children}
        </Text>,
    );
    // A family name with spaces can come back in quotes, so these are removed before the
    // comparison. The caller's own font loses to the emoji font.
    expect(styleOf('text').fontFamily.replaceAll('"', '')).toBe(isEmojiFont ? 'Custom Emoji Font' : 'Anything');
});

test('only text of the normal size has a line height by itself', () => {
    renderInTheme(
        <>
            <Text testID="normal">a</Text>
            <Text testID="own" style={{lineHeight: 30}}>
                a
            </Text>
            <Text testID="large" fontSize={variables.fontSizeLarge}>
                a
            </Text>
            <Text testID="without" shouldUseDefaultLineHeight={false}>
                a
            </Text>
        </>,
    );
    // An empty string means that no inline line height was written, as for the large text, whose
    // size is not the normal one.
    expect(['normal', 'own', 'large', 'without'].map((testID) => styleOf(testID).lineHeight)).toEqual(['20px', '30px', '', '']);
});

test('a wrapper restyles texts that it does not draw', () => {
    renderInTheme(
        <CustomStylesForChildrenProvider style={{color: 'red'}}>
            <Text testID="text" color="blue" style={{color: 'green'}}>
                a
            </Text>
        </CustomStylesForChildrenProvider>,
    );
    // Three colours compete: green from style beats blue from the prop, and red from the provider
    // beats both.
    expect(styleOf('text').color).toBe('red');
});

test('a link opens by press and by Enter, and a press leaves the focus alone', () => {
    const onPress = vi.fn<() => void>();
    renderInTheme(
        <TextLink href="https://new.tallivo.example" onPress={onPress}>
            Terms
        </TextLink>,
    );
    const link = screen.getByRole('link', {name: 'Terms'});
    // fireEvent returns false when a handler prevented the default, and for mousedown that default
    // includes moving the focus.
    expect(fireEvent.mouseDown(link)).toBe(false);
    fireEvent.click(link);
    fireEvent.keyDown(link, {key: 'Enter'});
    fireEvent.keyDown(link, {key: ' '});
    // The click and Enter make two calls; the space key adds none.
    expect(onPress).toHaveBeenCalledTimes(2);
});

test('a link without a handler opens its address, and only addresses that are safe', () => {
    const open = vi.spyOn(window, 'open').mockReturnValue(null);
    renderInTheme(
        <>
            <TextLink href="https://help.tallivo.example/trips">Help</TextLink>
            <TextLink href="javascript:alert(1)">Prize</TextLink>
        </>,
    );
    // The script address leaves the attribute off altogether, while its text is still drawn.
    expect(['Help', 'Prize'].map((text) => screen.getByText(text).getAttribute('href'))).toEqual([
        'https://help.tallivo.example/trips',
        null,
    ]);
    fireEvent.click(screen.getByText('Prize'));
    fireEvent.click(screen.getByText('Help'));
    // Prize was pressed first, so a list with only the other address shows that its press opened
    // nothing.
    expect(open.mock.calls.map(([address]) => address)).toEqual(['https://help.tallivo.example/trips']);
});

test('a link leads to a tab of its own where its reader asks for one', () => {
    const open = vi.spyOn(window, 'open').mockReturnValue(null);
    const onPress = vi.fn<() => void>();
    renderInTheme(
        <TextLink href="https://help.tallivo.example/trips" onPress={onPress}>
            Help
        </TextLink>,
    );
    fireEvent.click(screen.getByText('Help'), {ctrlKey: true});
    // With ctrl held the address is opened in place of calling onPress, and noopener gives the new
    // page no window.opener.
    expect(open).toHaveBeenCalledWith('https://help.tallivo.example/trips', '_blank', 'noopener');
    expect(onPress).not.toHaveBeenCalled();
});
