import eslint from "@eslint/js";
import prettier from "eslint-config-prettier";
import { createTypeScriptImportResolver } from "eslint-import-resolver-typescript";
import importX from "eslint-plugin-import-x";
import vue from "eslint-plugin-vue";
import { defineConfig } from "eslint/config";
import tseslint from "typescript-eslint";

/** Folders of `src/` from top to bottom: each may import those below it, never those above. */
const layers = [
  "pages",
  "features",
  "components",
  "common",
  "store",
  "webSocket",
  "api",
  "settings",
  "types",
  "platform",
];

const layerZones = layers.map((layer, place) => ({
  target: `./src/${layer}`,
  from: ".",
  except: ["node_modules"].concat(layers.slice(place).map((lower) => `src/${lower}`)),
  message: `${layer}/ stands below it. Let the higher side hand ${layer}/ the function at start.`,
}));

export default defineConfig(
  { ignores: ["dist/", "release/", "node_modules/"] },
  eslint.configs.recommended,
  tseslint.configs.strict,
  vue.configs["flat/recommended"],
  prettier,
  {
    plugins: { "import-x": importX },
    languageOptions: { parserOptions: { parser: tseslint.parser } },
    settings: {
      "import-x/extensions": [".ts", ".vue"],
      "import-x/resolver-next": [createTypeScriptImportResolver({ project: "tsconfig.json" })],
    },
    linterOptions: { reportUnusedDisableDirectives: "error" },
    rules: {
      "no-undef": "off", // the compiler's job
      "no-empty-pattern": ["error", { allowObjectPatternsAsParameters: true }],
      eqeqeq: ["error", "always", { null: "ignore" }],
      "@typescript-eslint/consistent-type-imports": ["error", { disallowTypeAnnotations: false }],
      "@typescript-eslint/no-unused-vars": ["error", { ignoreRestSiblings: true }],
      "@typescript-eslint/no-dynamic-delete": "off",
      "@typescript-eslint/no-invalid-void-type": "off", // hooks may return `boolean | void`
      "vue/multi-word-component-names": "off",
      "vue/require-default-prop": "off",
      "vue/block-order": ["error", { order: ["script", "template", "style"] }],
      "vue/component-api-style": ["error", ["script-setup"]],
      "vue/block-lang": ["error", { script: { lang: "ts" } }],
      "vue/no-v-html": "error",
    },
  },
  {
    files: ["src/**"],
    ignores: ["**/*.test.ts"],
    rules: {
      "no-console": "error",
      "import-x/no-restricted-paths": ["error", { zones: layerZones }],
    },
  },
);
