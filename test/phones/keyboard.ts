import { setTimeout as pause } from 'node:timers/promises';
import type { Hardware } from './hardware';
import { inSight, isField, allShown } from './sight';
import type { View } from './views';

/** How much of the screen it takes. */
const share = { android: 0.37, ios: 0.41 };

/** Comes up when a field takes the cursor, and stays over whatever else shows until that field gives it away. */
export class Keyboard {
  /** What has the cursor. */
  private field?: View;
  isUp = false;
  private rising?: NodeJS.Timeout;

  constructor(private readonly phone: Hardware) {}

  /** How far down it leaves the screen free. */
  get top() {
    const { system, size } = this.phone;
    return Math.round(size.height * (this.isUp ? 1 - share[system] : 1));
  }

  isFor = (view: View) => view.tag === this.field?.tag;

  focus(view: View) {
    if (!isField(view) || view.props.editable === false || this.isFor(view)) return;
    if (this.field) this.tell(this.field, 'topBlur');
    this.field = view;
    this.tell(view, 'topFocus');
    clearTimeout(this.rising);
    this.rising = setTimeout(() => this.move(true), 50);
  }

  blur(view: View) {
    if (this.isFor(view)) this.leave();
  }

  leave() {
    if (!this.field) return;
    this.tell(this.field, 'topBlur');
    this.field = undefined;
    clearTimeout(this.rising);
    if (this.isUp) this.move(false);
  }

  /** Its return key: the field says what that does. */
  enter() {
    const field = this.field && this.phone.views.newest(this.field.tag);
    if (!field) return;
    const { submitBehavior, text } = field.props;
    if (submitBehavior !== 'newline') this.phone.views.tell(field, 'topSubmitEditing', { target: field.tag, text });
    if (submitBehavior === 'blurAndSubmit') this.leave();
  }

  /** A field that is gone has no cursor. On Android a window without one takes the keyboard away from those behind it. */
  follow() {
    const { system, views } = this.phone;
    if (!this.field) return;
    const shown = system === 'ios' ? allShown(views.roots) : inSight(views.roots);
    if (!shown.some(this.isFor)) this.leave();
  }

  private tell(view: View, event: string) {
    this.phone.views.tell(view, event, { target: view.tag });
  }

  /** An iPhone also tells before it moves, and again for each field. Android counts the height from its own bar. */
  private async move(isUp: boolean) {
    const { system, size, edges } = this.phone;
    if (isUp === this.isUp && system === 'android') return;
    this.isUp = isUp;
    const height = Math.max(0, size.height - this.top - (system === 'android' ? edges.bottom : 0));
    const endCoordinates = { screenX: 0, screenY: this.top, width: size.width, height };
    const change = { duration: 0, easing: 'keyboard', endCoordinates };
    if (system === 'ios') {
      this.phone.happens(isUp ? 'keyboardWillShow' : 'keyboardWillHide', change);
      this.makeRoom();
      await pause(50);
    }
    this.phone.happens(isUp ? 'keyboardDidShow' : 'keyboardDidHide', change);
  }

  /** Where the app asks for it, an iPhone lets a page scroll on by as much as the keyboard covers of it. */
  private makeRoom() {
    const { views } = this.phone;
    for (const view of views.all()) {
      if (!view.props.automaticallyAdjustKeyboardInsets || !view.frame) continue;
      views.insets.set(view.tag, Math.max(0, view.frame.top + view.frame.height - this.top));
      views.scroll(view, 0, views.scrolled.get(view.tag)?.y ?? 0);
    }
  }
}
