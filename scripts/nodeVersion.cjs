// Runs before everything else, on any Node.js: so in the language of old ones.
const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(
    `Node.js 20.19 or newer is needed, this is ${process.versions.node}: see https://nodejs.org.`,
  );
  process.exit(1);
}
