import type { Locator, Page } from "playwright-core";
import type { StandIn } from "@/platform/phone/standIn/steering";

/** The app on a phone, in the words of whoever holds it. */
export class AppOnPhone {
  constructor(
    /** For whatever the words below don't say. */
    readonly page: Page,
    private readonly origin: string,
  ) {}

  /** Starts the app, or types an address while it runs. */
  async open(path = "") {
    await this.page.goto(`${this.origin}/#${path}`);
    await this.hasStarted();
  }

  async reload() {
    await this.page.reload();
    await this.hasStarted();
  }

  private async hasStarted() {
    await this.page.locator(".page").first().waitFor({ state: "attached" });
  }

  /** What the address bar says of the top page. */
  get path() {
    return new URL(this.page.url()).hash.slice(1);
  }

  /** What shows this text, or carries it as its name. */
  find(text: string): Locator {
    const { page } = this;
    return page
      .getByText(text, { exact: true })
      .or(page.getByLabel(text, { exact: true }))
      .or(page.getByPlaceholder(text, { exact: true }))
      .filter({ visible: true });
  }

  async sees(text: string) {
    await this.find(text).first().waitFor();
  }

  async seesNo(text: string) {
    await this.find(text).first().waitFor({ state: "hidden" });
  }

  async tap(text: string) {
    await this.find(text).tap();
  }

  async type(field: string, text: string) {
    await this.find(field).fill(text);
  }

  /** Types on, as keyboards do that compose: the word isn't taken yet. */
  async compose(word: string) {
    const keyboard = await this.page.context().newCDPSession(this.page);
    const caret = { selectionStart: word.length, selectionEnd: word.length };
    await keyboard.send("Input.imeSetComposition", { text: word, ...caret });
  }

  /** The phone's back key. */
  async back() {
    await this.page.goBack();
  }

  /** The arrow of the top page's bar. */
  async leavePage() {
    await this.page.locator(".page.is-top").getByLabel("返回").tap();
  }

  /** Steers what the phone does, and what is around it. */
  async phone<Result>(steer: (phone: StandIn) => Result | Promise<Result>): Promise<Result> {
    const phone = await this.page.evaluateHandle(() => {
      if (!window.standIn) throw new Error("No stand-in phone runs here");
      return window.standIn;
    });
    return phone.evaluate(steer);
  }

  /** Signs in the sample account with this phone number. */
  async signInAs(phoneNumber: string) {
    const reload = this.page.waitForEvent("load");
    await this.page.evaluate((number) => void window.standIn?.signIn(number), phoneNumber);
    await reload;
    await this.hasStarted();
  }
}
