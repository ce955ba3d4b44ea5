// A browser's back button changes the history, which the navigator handles. A page can't close itself.
export const onBackButton = (_handler: () => boolean) => () => {};
export const closeApp = () => {};
