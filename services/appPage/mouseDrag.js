// Runs in the phone frame's page: the mouse scrolls and swipes the app as a finger would.
// The app's own gestures already follow a mouse, so this adds what a browser does for touch only.

/** Pixels that the mouse may move during a click. */
const SLOP = 6;
/** The release speed is measured over this last part of a drag. */
const SPEED_MS = 100;
/** A fling's speed falls to about a third in this time. */
const FRICTION_MS = 325;
const PAGE_TURN_MS = 250;
/** Speeds in pixels per millisecond. */
const FLICK_SPEED = 0.3;
const TOP_SPEED = 6;

const AXES = {
  x: { at: 'clientX', offset: 'scrollLeft', length: 'scrollWidth', size: 'clientWidth' },
  y: { at: 'clientY', offset: 'scrollTop', length: 'scrollHeight', size: 'clientHeight' },
};

const STYLES = `
  html { -webkit-user-select: none; user-select: none; }
  input, textarea { -webkit-user-select: text; user-select: text; }
  [data-mouse-drag] { scroll-snap-type: none !important; }`;

const styleOf = (element, name) => getComputedStyle(element).getPropertyValue(name);
const clamp = (value, limit) => Math.max(-limit, Math.min(limit, value));

/** The nearest element that can scroll that way, unless a gesture of the app claims the axis. */
function findScroller(target, axis, direction) {
  const { offset, length, size } = AXES[axis];
  const allowsPan = new RegExp(`auto|manipulation|pan-${axis}`);
  let atItsEnd;
  for (let element = target; element; element = element.parentElement) {
    if (!allowsPan.test(styleOf(element, 'touch-action'))) break;
    const range = element[length] - element[size];
    const scrolls =
      element === element.ownerDocument.scrollingElement ||
      /auto|scroll/.test(styleOf(element, `overflow-${axis}`));
    if (!scrolls || range < 1) continue;
    if ((direction > 0 ? range - element[offset] : element[offset]) >= 1) return element;
    atItsEnd ??= element;
    if (styleOf(element, `overscroll-behavior-${axis}`) !== 'auto') break;
  }
  return atItsEnd;
}

/** Scrolls in relative steps, so that a list may correct its own offset in between. */
function follower(scroller, axis) {
  let done = 0;
  return (distance) => {
    scroller[AXES[axis].offset] += Math.round(distance) - done;
    done = Math.round(distance);
  };
}

/** Calls `step` with the time passed on every frame, until it returns false or is stopped. */
function animate(step) {
  const start = performance.now();
  const animation = { isRunning: true };
  const frame = () => {
    animation.isRunning &&= step(performance.now() - start);
    if (animation.isRunning) requestAnimationFrame(frame);
  };
  requestAnimationFrame(frame);
  return animation;
}

function fling(scroller, axis, speed) {
  const { offset, length, size } = AXES[axis];
  const scroll = follower(scroller, axis);
  return animate((time) => {
    const left = Math.exp(-time / FRICTION_MS);
    scroll(speed * FRICTION_MS * (1 - left));
    const room =
      speed > 0 ? scroller[length] - scroller[size] - scroller[offset] : scroller[offset];
    return room >= 1 && Math.abs(speed) * left > 0.03;
  });
}

/** Moves a pager to the nearest page, or after a flick to the next one. */
function turnPage(pager, axis, speed) {
  const { offset, size } = AXES[axis];
  const from = pager[offset];
  const round = Math.abs(speed) < FLICK_SPEED ? Math.round : speed > 0 ? Math.ceil : Math.floor;
  const to = round(from / pager[size]) * pager[size];
  return animate((time) => {
    const left = Math.max(0, 1 - time / PAGE_TURN_MS);
    pager[offset] = to + (from - to) * left ** 3;
    if (!left) delete pager.dataset.mouseDrag;
    return left > 0;
  });
}

function releaseSpeed(moves, release, axis) {
  const { at } = AXES[axis];
  const first = moves.find(({ timeStamp }) => release.timeStamp - timeStamp <= SPEED_MS);
  const time = first && release.timeStamp - first.timeStamp;
  return time ? clamp((first[at] - release[at]) / time, TOP_SPEED) : 0;
}

function enableMouseDrag(view) {
  const { document } = view;
  const listen = (type, listener) => view.addEventListener(type, listener, true);
  document.head.append(Object.assign(document.createElement('style'), { textContent: STYLES }));

  let drag;
  let glide;
  let swallowsClick = false;
  const pageTurns = new WeakMap();

  /** Pull to refresh and the drag list listen for touches. Returns false if one takes the move. */
  function sendTouch(type, { clientX, clientY }) {
    const changedTouches = [{ identifier: 0, clientX, clientY }];
    // Not a TouchEvent: some desktop browsers have none.
    const event = Object.assign(new view.Event(type, { bubbles: true, cancelable: true }), {
      changedTouches,
      touches: type === 'touchend' ? [] : changedTouches,
    });
    // On the document, React Native would take a start and an end for a new press.
    if (type !== 'touchmove') {
      document.body.addEventListener(type, () => event.stopPropagation(), { once: true });
    }
    const { target } = drag.press;
    return (target.isConnected ? target : (drag.scroller ?? document.body)).dispatchEvent(event);
  }

  function begin(axis, direction) {
    const { press } = drag;
    const scroller = findScroller(press.target, axis, direction);
    Object.assign(drag, { axis, scroller });
    swallowsClick = true;
    // React Native ends a press, and the wait for a long one, on this event.
    document.dispatchEvent(new view.MouseEvent('dragstart', press));
    sendTouch('touchstart', press);
    if (!scroller) return;
    drag.scroll = follower(scroller, axis);
    drag.isPager = pageTurns.has(scroller) || styleOf(scroller, 'scroll-snap-type') !== 'none';
    if (!drag.isPager) return;
    if (pageTurns.has(scroller)) pageTurns.get(scroller).isRunning = false;
    scroller.dataset.mouseDrag = '';
  }

  function end(event) {
    if (!drag || event.pointerId !== drag.press.pointerId) return;
    const { axis, scroller, isPager, moves } = drag;
    if (axis) sendTouch('touchend', event);
    drag = undefined;
    if (!scroller) return;
    const speed = releaseSpeed(moves, event, axis);
    if (isPager) pageTurns.set(scroller, turnPage(scroller, axis, speed));
    else if (Math.abs(speed) >= FLICK_SPEED) glide = fling(scroller, axis, speed);
  }

  function stopGlide() {
    if (glide) glide.isRunning = false;
  }

  listen('pointerdown', (press) => {
    // A press that catches a fling opens nothing.
    swallowsClick = !!glide?.isRunning;
    stopGlide();
    const isDrag = press.pointerType === 'mouse' && press.button === 0;
    if (isDrag && !press.target.closest('input, textarea')) drag = { press, moves: [] };
  });
  listen('pointermove', (event) => {
    if (!drag || event.pointerId !== drag.press.pointerId) return;
    // The button was released where this page couldn't see it.
    if (!event.buttons) return end(event);
    const way = { x: drag.press.clientX - event.clientX, y: drag.press.clientY - event.clientY };
    if (!drag.axis) {
      if (Math.hypot(way.x, way.y) <= SLOP) return;
      const axis = Math.abs(way.x) > Math.abs(way.y) ? 'x' : 'y';
      begin(axis, way[axis]);
    }
    if (!sendTouch('touchmove', event)) return;
    drag.moves.push(event);
    drag.scroll?.(way[drag.axis]);
  });
  listen('pointerup', end);
  listen('pointercancel', end);
  listen('wheel', stopGlide);
  listen('click', (event) => {
    // A click from the keyboard has no detail.
    if (!swallowsClick || !event.detail) return;
    event.preventDefault();
    event.stopPropagation();
  });
  // Pictures and links would be dragged out of the page.
  listen('dragstart', (event) => drag && event.preventDefault());
  // The web pages that the app shows; a third-party one has no document for us.
  document.addEventListener(
    'load',
    ({ target }) => target.contentDocument?.body && enableMouseDrag(target.contentWindow),
    true,
  );
}

document.querySelector('iframe').addEventListener('apppage', ({ target }) => {
  enableMouseDrag(target.contentWindow);
});
