/** What each colour is for. Every value is a colour text, so code can compute with it. */
export interface ThemeColors {
    /** Told to the page, so that scroll bars and native fields follow. */
    colorScheme: ThemeName;
    /** Page, and the status bar. */
    appBG: string;
    /** The tone beside the page: quiet boxes, disabled fields, skeleton rows. */
    highlightBG: string;
    /** Cards, popovers, dialogs, inputs: the sheet that lies on the page. */
    cardBG: string;
    /** Left rail and sidebars. */
    sidebar: string;
    /** Hovered row of a sidebar. */
    sidebarHover: string;
    /** Selected row of a sidebar. */
    sidebarActive: string;
    /** Hovered row on the page or on a card. */
    hoverComponentBG: string;
    /** Focused or selected row on the page or on a card. */
    activeComponentBG: string;
    /** A message or row that a link, a search or an update points at. */
    messageHighlightBG: string;
    /** Plain button at rest. */
    buttonDefaultBG: string;
    /** Plain button hovered; menu row pressed. */
    buttonHoveredBG: string;
    /** Plain button pressed. */
    buttonPressedBG: string;
    /** Hairlines; menu row hovered. */
    border: string;
    /** Hairlines inside a card. */
    borderLighter: string;
    /** Outline of inputs, checkboxes and radio buttons at rest. */
    borderStrong: string;
    /** Outline of the composer and of search fields. */
    borderQuiet: string;
    /** Outline of the focused element. */
    borderFocus: string;
    /** Text. */
    text: string;
    /** Second-rank text, placeholders, labels. */
    textSupporting: string;
    /** Text and icons on a success, danger or avatar fill, nowhere else. */
    textLight: string;
    /** Headlines; fill of tooltips. */
    heading: string;
    /** Text on the heading colour. */
    textReversed: string;
    /** The stressed word in a tooltip. */
    tooltipHighlightText: string;
    /** Links. */
    link: string;
    /** Links hovered. */
    linkHover: string;
    /** Mention of somebody else. */
    mentionBG: string;
    /** Text on it. */
    mentionText: string;
    /** Mention of the current user or room. */
    ourMentionBG: string;
    /** Text on it. */
    ourMentionText: string;
    /** Inline code and code blocks. */
    textBackground: string;
    /** Text of code. */
    syntax: string;
    /** Icons at rest. */
    icon: string;
    /** Icons hovered, pressed or selected. */
    iconHovered: string;
    /** Icons and lines that carry news: the unread comment bubble, the new-message line. */
    iconMenu: string;
    /** Dots, ticks and rings that say: good, or yours to do. */
    iconSuccessFill: string;
    /** Tick of a plain radio button. */
    checkBox: string;
    /** Product mark in a QR code (its backing is always white). */
    QRLogo: string;
    /** Activity indicator. */
    spinner: string;
    /** Icon of the offline page. */
    offline: string;
    /** Primary buttons, checked boxes, success text. */
    success: string;
    /** The same, hovered. */
    successHover: string;
    /** The same, pressed. */
    successPressed: string;
    /** Destructive buttons, error text and dots. */
    danger: string;
    /** The same, hovered. */
    dangerHover: string;
    /** The same, pressed. */
    dangerPressed: string;
    /** Text that warns without blocking. */
    warning: string;
    /** Box behind it. */
    warningBG: string;
    /** Box behind an error that needs the user. */
    errorBG: string;
    /** Box behind a good result. */
    successBG: string;
    /** Skeleton shapes. */
    skeletonLHNIn: string;
    /** The light that sweeps over them. */
    skeletonLHNOut: string;
    /** Veil behind dialogs and panes, at overlayOpacity. */
    overlay: string;
    /** Dashes of the attachment drop zone. */
    attachmentDropBorderColorActive: string;
    /** The zone itself, at dropZoneOpacity. */
    attachmentDropBG: string;
    /** Dashes of the receipt drop zone. */
    receiptDropBorderColorActive: string;
    /** The zone itself, at dropZoneOpacity. */
    receiptDropBG: string;
    /** Form side of the sign-in page. */
    signInPage: string;
    /** Strip under the page, at translucentOpacity. */
    translucentNavigationBarBG: string;
    transparent: string;
    /** The colours of a report's status badge. */
    reportStatusBadge: Record<'draft' | 'outstanding' | 'approved' | 'paid' | 'closed', {backgroundColor: string; textColor: string}>;
    /** Shadows of what floats: over one row, over the page, at the right-hand side. */
    elevation: Record<'raised' | 'floating' | 'pane', string>;
    /** Screens that stand on a ground of their own, by screen name. */
    PAGE_THEMES: Record<string, {backgroundColor: string}>;
}

export type ThemeName = 'light' | 'dark';
