// Preloaded into `expo export`, which hands each phone's script to the Hermes compiler and keeps only the
// bytecode. A second export without bytecode would make another script, and share none of Metro's work.
const { mkdirSync, writeFileSync } = require('node:fs');
const { basename, dirname, join } = require('node:path');
const hermes = require('@expo/metro-config/build/serializer/hermesArtifacts');

const compile = hermes.transformJsAssetToHermesBytecodeAsync;

hermes.transformJsAssetToHermesBytecodeAsync = (projectRoot, script, map) => {
  if (typeof script.source === 'string') {
    const file = join(projectRoot, '.build/phones/scripts', `${basename(dirname(script.filename))}.js`);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, script.source);
    writeFileSync(`${file}.map`, map.source);
  }
  return compile(projectRoot, script, map);
};
