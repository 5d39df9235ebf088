//use 
/** Shows where the two numbers stand on a check. */
export function ExampleCheckImage() {
    const {preferredLocale} = useLocalize();
    const name = preferredLocale === CONST.LOCALES.ES ? 'ExampleCheckES' : 'ExampleCheckEN';
    const illustrations = useMemoizedLazyIllustrations([name]);
    return (
        <View style={{aspectRatio: 360 / 169}}>
            <ImageSVG src={illustrations[name]} contentFit="contain" />
        </View>
    );
}
