// What nothing here ever runs of the installed packages: the files whose path begins so, and why they can stay out.
// test/android-start.mjs tells when an update needs one of them after all, or has moved it.
exports.leftOut = {
  '@sentry-internal/(feedback|replay)': 'The crash client asks for no feedback and records no sessions.',
  '@sentry/(browser/build/npm/esm/(dev|prod)/feedback|react-native/dist/js/(feedback|profiling|replay))':
    'The same, in its parts for browsers and phones.',
  '@sentry/core/build/esm/tracing/(ai|anthropic-ai|google-genai|langchain|langgraph|openai|vercel-ai)/':
    'It watches no artificial intelligence.',
  '@sentry/core/build/esm/integrations/(mcp-server|supabase)':
    'It watches no services that the app never calls.',
  '@sentry/react/build/esm/(reactrouter|tanstackrouter)': 'It watches no other router.',
  '@expo/ui/': 'The router draws tool bars with it; every screen here has a header of its own.',
  'expo-router/build/layouts/stack-utils/toolbar/(index|StackToolbar)': 'Those tool bars.',
  'expo-symbols/': 'An icon font of 1 MB, for native tabs; the tab bar here is drawn by the app.',
  'react-native-screens/src/components/tabs/': 'Those native tabs.',
  'react-native-reanimated/src/layoutReanimation/(defaultAnimations|defaultTransitions|web)/':
    'This library only follows the keyboard; nothing comes or goes by it.',
  'react-native-web/dist/vendor/react-native/Animated/components/Animated(FlatList|SectionList)':
    'No list is animated, and without these two the browser starts without lists.',
};

const places = new RegExp(`/node_modules/(${Object.keys(exports.leftOut).join('|')})`);

exports.isLeftOut = ({ filePath = '' }) => places.test(filePath.replaceAll('\\', '/'));
