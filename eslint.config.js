/*
 * Sets the lint rules for plain scripts, typed TypeScript, Angular sources and templates, and
 * tests, and then limits imports between the folders of src. ESLint combines the entries whose
 * patterns match a file, and where two set the same rule the later one's options replace the
 * earlier one's. The order of entries is therefore part of the meaning: the relaxations for tests
 * must follow the stricter typed rules.
 */
import js from '@eslint/js';
import angular from 'angular-eslint';
import { readdirSync } from 'node:fs';
import ts from 'typescript-eslint';

/** Imports run one way: app → pages → ui → providers → device. */
const layer = (folder, forbidden, files = '**/*.ts') => ({
  files: [`src/${folder}/${files}`],
  rules: {
    'no-restricted-imports': ['error', { patterns: forbidden.map((name) => `**/${name}/**`) }],
  },
});

/**
 * Read from disk whenever the configuration loads, so a new folder below src/pages gets its own
 * limits without a change here. With folders a, b and c, files in a may import neither from app
 * nor from b or c.
 */
const areas = readdirSync(new URL('src/pages', import.meta.url));

/**
 * Shared by two rules: one catches a literal `icon` property in TypeScript, the other a `name` or
 * `src` attribute on ion-icon in a template.
 */
const ownIcons =
  'No icon is known by name: import it from "ionicons/icons" and bind it to [icon], so that it comes with its page.';

export default ts.config(
  {
    ignores: [
      'dist/',
      '.angular/',
      'android/',
      'ios/',
      'test-results/',
      'playwright-report/',
      'src/assets/',
    ],
  },
  {
    files: ['**/*.js', '**/*.mjs'],
    extends: [js.configs.recommended],
    languageOptions: {
      globals: {
        process: 'readonly',
        console: 'readonly',
        URL: 'readonly',
        setTimeout: 'readonly',
        document: 'readonly',
        window: 'readonly',
        fetch: 'readonly',
        performance: 'readonly',
        Buffer: 'readonly',
      },
    },
  },
  {
    files: ['**/*.ts'],
    extends: [js.configs.recommended, ...ts.configs.recommendedTypeChecked],
    languageOptions: {
      parserOptions: {
        project: ['./tsconfig.test.json', './tsconfig.node.json', './bench/tsconfig.json'],
      },
    },
    rules: {
      '@typescript-eslint/restrict-template-expressions': ['error', { allowNumber: true }],
      '@typescript-eslint/require-await': 'off',
    },
  },
  {
    files: ['src/**/*.ts'],
    extends: [...angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    rules: {
      // Names of pages, directives and pipes are those by which the whole product knows them.
      '@angular-eslint/component-class-suffix': 'off',
      '@angular-eslint/directive-class-suffix': 'off',
      '@angular-eslint/directive-selector': 'off',
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: '@ionic/angular',
              allowTypeImports: true,
              message: 'It brings the whole toolkit into the start. See src/ui/toolkit.ts.',
            },
            ...[
              '@ionic/angular/common',
              '@ionic/angular/lazy',
              '@ionic/core',
              '@ionic/core/components',
              'ionicons',
            ].map((name) => ({
              name,
              allowTypeImports: true,
              message: 'Import one component or controller by a path of its own.',
            })),
          ],
        },
      ],
      'no-restricted-syntax': [
        'error',
        {
          selector: 'Property[key.name="icon"] > Literal',
          message: ownIcons,
        },
      ],
    },
  },
  {
    files: ['src/**/*.html'],
    extends: [...angular.configs.templateRecommended, ...angular.configs.templateAccessibility],
    rules: {
      'no-restricted-syntax': [
        'error',
        { selector: 'Element[name="ion-icon"] > [name=/^(name|src)$/]', message: ownIcons },
      ],
    },
  },
  {
    // Tests read replies of every shape.
    files: ['**/*.test.ts'],
    rules: {
      '@typescript-eslint/no-unsafe-assignment': 'off',
      '@typescript-eslint/no-unsafe-member-access': 'off',
      '@typescript-eslint/no-unsafe-argument': 'off',
      '@typescript-eslint/no-unsafe-return': 'off',
      '@typescript-eslint/restrict-template-expressions': 'off',
      '@typescript-eslint/prefer-promise-reject-errors': 'off',
    },
  },
  layer('device', ['providers', 'ui', 'pages', 'app']),
  layer('providers', ['ui', 'pages', 'app']),
  // Purchases stand on top of all other providers.
  layer('providers', ['ui', 'pages', 'app', 'purchase'], '*.ts'),
  layer('ui', ['pages', 'app']),
  ...areas.map((area) =>
    layer(`pages/${area}`, ['app', ...areas.filter((other) => other !== area)]),
  ),
);
