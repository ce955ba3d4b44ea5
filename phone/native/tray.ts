/** Android shows no more notifications of one app, and drops the next ones without a sound. */
const MOST = 25;

interface Content {
  title: string;
  body: string;
  data?: object;
}

/** The notifications that Android shows for the app. They stay when the app ends. */
export class Tray {
  readonly #shown = new Map<string, Content>();

  show(id: string, content: Content) {
    if (this.#shown.size < MOST || this.#shown.has(id)) this.#shown.set(id, content);
  }

  hide(id: string) {
    this.#shown.delete(id);
  }

  hideAll() {
    this.#shown.clear();
  }

  /** From the oldest to the newest, as the app is told of them. */
  presented() {
    return [...this.#shown].map(([identifier, { data }], date) => ({
      date,
      request: { identifier, trigger: null, content: { dataString: JSON.stringify(data) } },
    }));
  }

  titles() {
    return [...this.#shown.values()].map(({ title }) => title);
  }

  /** Presses the notification with this title. Returns what the app is told of it. */
  press(title: string) {
    const [id, content] = [...this.#shown].find(([, shown]) => shown.title === title) ?? [];
    if (!id || !content) throw new Error(`No notification "${title}". There are: ${this.titles()}`);
    this.hide(id);
    const { body, data } = content;
    return {
      actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
      notification: {
        date: 0,
        request: {
          identifier: id,
          trigger: null,
          content: { title, body, dataString: JSON.stringify(data) },
        },
      },
    };
  }
}
