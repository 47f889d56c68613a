/** The phone's build holds the fonts, so that nothing waits for them. */
export const useFontsReady = () => true;
