const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

// Vendors without a key are not linked. `native/withVendors.ts` has named them in each generated project.
const dependencies = {};
for (const platform of ['android', 'ios']) {
  const list = join(__dirname, platform, 'left-out.json');
  for (const name of existsSync(list) ? JSON.parse(readFileSync(list, 'utf8')) : []) {
    dependencies[name] ??= { platforms: {} };
    dependencies[name].platforms[platform] = null;
  }
}

module.exports = { dependencies };
