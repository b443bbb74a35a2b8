import type { Plugin, Rolldown } from 'vite';

type Trim = { module: RegExp; trim: (code: string) => Rolldown.TransformResult };

const refuseCssVariables = `() => { throw new Error('The build leaves out themes with CSS variables.') }`;

/** Library code that the app never runs, but that tree shaking cannot tell from a side effect. */
const trims: readonly Trim[] = [
  {
    // Its data router, forms and error boundaries stay only for these top-level statements.
    module: /\/node_modules\/react-router\/dist\/.*\.mjs$/,
    trim: (code) =>
      code
        .replace(/= (React\d*\.(memo|forwardRef|createContext)\()/g, '= /* @__PURE__ */ $1')
        .replace(/^(\w+\.displayName|RenderErrorBoundary\.contextType) = .*;$/gm, ''),
  },
  {
    // `createTheme` imports it for the option `cssVariables`, which no theme of ours sets.
    module: /\/node_modules\/@mui\/material\/styles\/createThemeWithVars\.mjs$/,
    trim: () => `export default ${refuseCssVariables};`,
  },
  {
    // CommonJS, imported by emotion for `withTheme`.
    module: /\/node_modules\/(hoist-non-react-statics|react-is)\//,
    trim: () => ({ moduleSideEffects: false }),
  },
];

/** Keeps about 10 kB out of the first screen. The journeys run on the result. */
export function trimLibraries(): Plugin {
  return {
    name: 'trim-libraries',
    apply: 'build',
    transform: {
      filter: { id: trims.map(({ module }) => module) },
      handler: (code, id) => trims.find(({ module }) => module.test(id))?.trim(code),
    },
  };
}
