// Only the branch that runs is evaluated: the page around the phone starts nothing of the app.
if (window.top === window && window.innerWidth > 500) {
  require('./src/shell/phoneFrame').showPhoneFrame();
} else {
  require('./index.ts');
}
