// The house rules of docs/architecture.md, for the linter.
import { posix } from 'node:path';

const LAYERS = ['app', 'navigation', 'screens', 'components', 'store', 'services', 'platform', 'constants', 'assets'];
// These know route names but no screen, so every layer may use them.
const SHARED_NAVIGATION = /^@\/navigation\/(openRoute|Routes|types|headers|hooks)$/;
// Screens take these from '@/constants'.
const PASSES_ON = 'constants/index.ts';
const DEVICE_PACKAGES = /^(expo(-|\/|$)|@react-native-async-storage|pdfjs-dist|signature_pad)/;
const INSTEAD_OF = {
  Alert: 'showAlert',
  BackHandler: 'useBack',
  Linking: 'openOutside',
  Modal: 'Sheet',
  RefreshControl: 'the one in platform/Refresh',
  Text: 'Label',
};

const pathOf = (context) => context.filename.replaceAll('\\', '/').split('/src/').at(-1);
const isTest = (path) => /\.test\.tsx?$/.test(path);

const imports = {
  create(context) {
    const path = pathOf(context);
    const layer = path.split('/')[0];
    if (isTest(path)) return {};
    function check(node) {
      if (!node.source) return;
      const source = node.source.value;
      const report = (message) => context.report({ node, message });
      const target = LAYERS.indexOf(source.match(/^@\/(\w+)/)?.[1]);
      if (target >= 0 && target < LAYERS.indexOf(layer) && !SHARED_NAVIGATION.test(source) && path !== PASSES_ON) {
        report(`Imports point down: ${layer} must not know ${LAYERS[target]}.`);
      }
      if (layer === 'platform') return;
      if (DEVICE_PACKAGES.test(source) && (node.importKind ?? node.exportKind) !== 'type')
        report('Reach the device through src/platform.');
      if (source !== 'react-native' || path === 'components/ui/basics/Label.tsx') return;
      for (const { imported, local } of node.specifiers ?? []) {
        const { name } = imported ?? local;
        if (Object.hasOwn(INSTEAD_OF, name)) report(`Use ${INSTEAD_OF[name]}, not ${name}.`);
      }
    }
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check };
  },
};

const areaOf = (path) => path.match(/^screens\/(\w+)/)?.[1];

const areas = {
  create(context) {
    const path = pathOf(context);
    if (!areaOf(path)) return {};
    function check(node) {
      const source = node.source?.value ?? '';
      const target = source.startsWith('.') ? posix.join(path, '..', source) : source.replace(/^@\//, '');
      if (areaOf(target) && areaOf(target) !== areaOf(path))
        context.report({ node, message: 'What two areas share lives in src/components/<topic>/ or in the store.' });
    }
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};

const colours = {
  create(context) {
    const path = pathOf(context);
    if (isTest(path) || /^(constants|platform)\//.test(path)) return {};
    return {
      Literal(node) {
        if (typeof node.value === 'string' && /^#[\da-f]{3,8}$|rgba?\(/i.test(node.value)) {
          context.report({ node, message: 'Colours come from Color, Tint or Shadow.' });
        }
      },
    };
  },
};

// Neither the types, the flows nor Jest would notice: browsers and Node have these, the phone's engine does not.
const BROWSER_GLOBALS = /^(window|document|navigator|location|localStorage|sessionStorage|indexedDB|crypto)$/;
const ITERATOR_MAKERS = /^(keys|values|entries|matchAll)$/;

const hermes = {
  create(context) {
    const path = pathOf(context);
    const isForBrowser = /\.web\.tsx?$/.test(path) || context.sourceCode.text.startsWith("'use dom'");
    if (isTest(path) || isForBrowser) return {};
    const report = (node, message) => context.report({ node, message });
    return {
      MemberExpression(node) {
        const { object, property } = node;
        if (property.name === 'toSorted') report(node, 'Android has no toSorted: write [...list].sort().');
        const maker = object.type === 'CallExpression' ? object.callee : {};
        const isIterator = ITERATOR_MAKERS.test(maker.property?.name) && maker.object.name !== 'Object';
        if (isIterator && property.name !== 'next') report(node, 'Android has no iterator helpers: spread it first.');
      },
      Program() {
        for (const { identifier } of context.sourceCode.scopeManager.globalScope.through) {
          if (BROWSER_GLOBALS.test(identifier.name)) report(identifier, 'Only a browser has this: use a .web twin.');
        }
      },
    };
  },
};

export default { meta: { name: 'house' }, rules: { imports, areas, colours, hermes } };
