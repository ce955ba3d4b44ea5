/** Whoever adds something to the phone's half of a kind learns here, from the compiler, that browsers lack it. */
type Half<Phone, Browser extends Phone> = Browser;

export type BrowserHalves = [
  Half<typeof import('./backButton'), typeof import('./backButton.web')>,
  Half<typeof import('./checkout'), typeof import('./checkout.web')>,
  Half<typeof import('./connectivity'), typeof import('./connectivity.web')>,
  Half<typeof import('./contacts'), typeof import('./contacts.web')>,
  Half<typeof import('./DatePicker'), typeof import('./DatePicker.web')>,
  Half<typeof import('./device'), typeof import('./device.web')>,
  Half<typeof import('./downloads'), typeof import('./downloads.web')>,
  Half<typeof import('./entities'), typeof import('./entities.web')>,
  Half<typeof import('./files'), typeof import('./files.web')>,
  Half<typeof import('./links'), typeof import('./links.web')>,
  Half<typeof import('./LoopingView'), typeof import('./LoopingView.web')>,
  Half<typeof import('./notifications'), typeof import('./notifications.web')>,
  Half<typeof import('./PullControl'), typeof import('./PullControl.web')>,
  Half<typeof import('./QrCamera'), typeof import('./QrCamera.web')>,
  Half<typeof import('./secrets'), typeof import('./secrets.web')>,
  Half<typeof import('./share'), typeof import('./share.web')>,
  Half<typeof import('./smsCode'), typeof import('./smsCode.web')>,
  Half<typeof import('./sound'), typeof import('./sound.web')>,
  Half<typeof import('./StreetMap'), typeof import('./StreetMap.web')>,
  Half<typeof import('./toast'), typeof import('./toast.web')>,
  Half<typeof import('./uncaughtErrors'), typeof import('./uncaughtErrors.web')>,
  Half<typeof import('./VideoPlayer'), typeof import('./VideoPlayer.web')>,
  Half<typeof import('./VideoStill'), typeof import('./VideoStill.web')>,
  Half<typeof import('./WebPage'), typeof import('./WebPage.web')>,
];
