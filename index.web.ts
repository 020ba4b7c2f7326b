// Who enlarges the page of a computer has a window as narrow as a phone's, but it stays broad, and there is a mouse.
const isComputer = window.matchMedia('(orientation: landscape) and (pointer: fine)').matches;

// Only the branch that runs is evaluated: the page around the phone starts nothing of the app.
if (window.top === window && (isComputer || window.innerWidth > 500)) {
  require('./src/shell/phoneFrame').showPhoneFrame();
} else {
  const steps = [
    () => require('expo'), // with it comes what loads a part of the app on demand
    () => require('./src/app/startUp').startUp(),
    () => require('react-dom/client'),
    () => require('./index.ts'),
  ];
  // Each has a turn of its own, so that answers to what the start has asked for are taken in between. None runs in the
  // script's own turn: there a browser reads the whole bundle again for each error, also for those that a library
  // catches.
  const next = () => {
    steps.shift()?.();
    if (steps.length) setTimeout(next);
  };
  setTimeout(next);
}
