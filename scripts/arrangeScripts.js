// Browsers compile a function when it is first called. In an app of this size that takes longer than all else that
// happens at its start. So the preview's code comes in several scripts: what the start needs is compiled at once, on
// other threads and while it still loads; what comes later waits until it is called, as usual. The pages that no start
// opens are fetched when the start is over.
const COMPILED_AT_ONCE = '//# allFunctionsCalledOnLoad\n';
const PARTS = 3;

/** What no start needs. A mistake here costs some milliseconds and breaks nothing. */
const later = [
  /src\/flows\/(?!buy\/welcome\/|.*(Stack|routes)\.tsx?$)/,
  /src\/shell\/(devtools|header|pages)\/(?!IntroPage)/,
  /src\/ui\/(bars\/(?!buyFlow)|cards|fields|footers|modal|pictures)\//,
  /node_modules\/(@noble|card-validator|credit-card-type|expo-modules-core|mustache|react-native-svg)\//,
  /node_modules\/@react-navigation\/(bottom-tabs|elements)\//,
  /node_modules\/react-native-web\/.*(FillRate|KeyboardAvoiding|List|Switch|Viewability)/,
];

/** Pages that no start opens. Whoever opens one before it was fetched waits for its code. */
const unopened = [
  /src\/flows\/account\/(?!pin\/|signIn\/)\w+\//,
  /src\/flows\/activation\/(?!home\/|swap\/TabHome)\w+\//,
  /src\/flows\/buy\/(?!common\/|welcome\/)\w+\//,
  /src\/flows\/home\/(friends|usage)\//,
  /src\/flows\/service\/\w+\//,
  /src\/flows\/verify-id\/(outcome|photo)\//,
];

/** Runs in the browser, before the app: has the script after its own fetched. */
function fetchNext() {
  const address = document.currentScript.src.replace(/\d+(?=\.js$)/, (place) => Number(place) + 1);
  let isThere = false;
  const add = (script) => document.head.append(Object.assign(document.createElement('script'), script));
  // The bundler's runtime calls this when it lacks a module.
  globalThis.__registerSegment(0, () => {
    if (isThere) return;
    const request = new XMLHttpRequest();
    request.open('GET', address, false);
    request.send();
    isThere = true;
    add({ text: request.responseText });
  });
  const onload = () => {
    isThere = true;
  };
  addEventListener('load', () => setTimeout(() => isThere || add({ src: address, onload }), 2000));
}

/** Divides texts into so many groups of about the same length, in their order. */
function divide(texts, count) {
  const total = texts.join('').length;
  const groups = Array.from({ length: count }, () => '');
  let passed = 0;
  for (const text of texts) {
    groups[Math.floor((passed / total) * count)] += text;
    passed += text.length;
  }
  return groups;
}

/** The scripts to load one after the other, in place of the whole one. The last of them is fetched by the one before. */
function arrange(source, pathOf) {
  const [head, ...rest] = source.split(/^(?=__d\()/m);
  const last = rest.pop();
  const end = last.indexOf('\n__r(') + 1;
  const modules = [...rest, last.slice(0, end)];
  const groups = { atOnce: [], later: [], unopened: [] };
  for (const code of modules) {
    const [, id] = code.match(/},(\d+),\[[^\]]*\]\);\s*$/) ?? [];
    const path = pathOf.get(Number(id));
    if (unopened.some((part) => part.test(path))) groups.unopened.push(code);
    else groups[later.some((part) => part.test(path)) ? 'later' : 'atOnce'].push(code);
  }
  const [first, ...others] = divide(groups.atOnce, PARTS);
  return [
    COMPILED_AT_ONCE + head + first,
    ...others.map((code) => COMPILED_AT_ONCE + code),
    groups.later.join(''),
    `(${fetchNext})();\n${last.slice(end)}`, // runs the app
    groups.unopened.join(''),
  ];
}

/** Makes a bundler's serializer write the preview so. Phones get their code compiled, and the dev server as it is. */
exports.arrangeScripts = (serialize) => {
  const arranged = async (entry, before, graph, options) => {
    const result = await serialize(entry, before, graph, options);
    const { platform, customTransformOptions } = graph.transformOptions;
    const [script, ...others] = result.artifacts ?? [];
    if (platform !== 'web' || script?.type !== 'js' || others.length) return result;

    const context = { platform, environment: customTransformOptions?.environment ?? 'client' };
    const pathOf = new Map([...graph.dependencies.keys()].map((path) => [options.createModuleId(path, context), path]));
    const artifacts = arrange(script.source, pathOf).map((source, index, { length }) => {
      const filename = script.filename.replace(/\.js$/, `-${index}.js`);
      // Only scripts that are not "async" come into the page.
      return { ...script, filename, source, metadata: { ...script.metadata, isAsync: index === length - 1 } };
    });
    return { ...result, artifacts };
  };
  return Object.assign(arranged, serialize);
};
