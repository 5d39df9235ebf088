/*
 * Shows the gallery sections on one sheet, with a button that switches the theme. Sections are
 * collected from the sections folder when the module loads, narrowed by the address's query and
 * sorted by place. GalleryPage holds the theme and sets up the providers, and Sheet draws the
 * sections beneath them.
 */
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {Header} from '@src/components/screen/Header';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {ThemeProvider} from '@src/components/providers/ThemeProvider';
import {ThemeStylesProvider} from '@src/components/providers/ThemeStylesProvider';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {ThemeName} from '@src/styles';
import type {GallerySection} from './types';

/**
 * Eager loading makes the modules available at once, without promises. A new file in the folder
 * joins the gallery by itself, but it must export section, because the type given here is not
 * checked at run time.
 */
const files = import.meta.glob<{section: GallerySection}>('./sections/*.tsx', {eager: true});
/** "?section=Fields" shows one section by itself, away from the keys that the others listen to. */
const onlySection = new URLSearchParams(window.location.search).get('section');
/**
 * Titles must match exactly, case included; an unknown one leaves the sheet without sections.
 * Lower places come first, so 10 stands before 26.
 */
const sections = Object.values(files)
    .map((file) => file.section)
    .filter(({title}) => !onlySection || title === onlySection)
    .toSorted((a, b) => a.place - b.place);

/**
 * Separate from GalleryPage because useThemeStyles has to be called below the providers which that
 * component renders.
 */
function Sheet({theme, onChangeTheme}: {theme: ThemeName; onChangeTheme: () => void}) {
    const styles = useThemeStyles();
    // Columns are at least 560px wide, so two need 1152px with their gap. The inner min() lets a
    // single column shrink on narrower screens instead of overflowing.
    return (
        <ScrollView role="main" style={[styles.appBG, styles.h100]} contentContainerStyle={[styles.p5, styles.gap6]}>
            <View style={[styles.flexRow, styles.alignItemsCenter]}>
                <Header title="Gallery" />
                <Button small text={theme === 'light' ? 'Dark theme' : 'Light theme'} onPress={onChangeTheme} />
            </View>
            <View
                style={{
                    display: 'grid',
                    gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 560px), 1fr))',
                    gap: '24px 32px',
                    alignItems: 'start',
                }}
            >
                {sections.map(({title, Content}) => (
                    <View key={title} role="region" aria-label={title} style={styles.gap3}>
                        <Text role="heading" aria-level={2} style={styles.textHeadlineH2}>
                            {title}
                        </Text>
                        <Content />
                    </View>
                ))}
            </View>
        </ScrollView>
    );
}

/** Every control in its states, to look at and to test. Only development builds have this page. */
export function GalleryPage() {
    // The query sets just the starting theme: "?theme=dark" begins dark and anything else light.
    // Switching later changes the state and leaves the address as it is.
    const [theme, setTheme] = useState<ThemeName>(new URLSearchParams(window.location.search).get('theme') === 'dark' ? 'dark' : 'light');
    return (
        <ThemeProvider theme={theme}>
            <ThemeStylesProvider>
                <LocaleContextProvider>
                    <Sheet theme={theme} onChangeTheme={() => setTheme(theme === 'light' ? 'dark' : 'light')} />
                </LocaleContextProvider>
            </ThemeStylesProvider>
        </ThemeProvider>
    );
}
