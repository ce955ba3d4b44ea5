// A browser's back button goes through its history, which the navigator keeps; a page can't close itself.
export const onBackButton = (_handler: () => boolean) => () => {};
export const closeApp = () => {};
