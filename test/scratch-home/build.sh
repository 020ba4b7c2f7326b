cd /work/main
EXPO_OVERRIDE_METRO_CONFIG=test/scratch-home/metro.config.js EXPO_OFFLINE=1 EXPO_NO_TELEMETRY=1 CI=1 HALWEN_SETTINGS=settings/development.json npx expo export --platform web --output-dir dist-home 2>&1 | tail -5
