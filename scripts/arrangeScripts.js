// Browsers compile a function when it is first called. In an app of this size that takes longer than all else that
// happens at its start. So the preview's code comes in several scripts: what the start needs is compiled at once, on
// other threads and while it still loads; what comes later waits until it is called, as usual.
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

/** The scripts to load one after the other, in place of the whole one. */
function arrange(source, pathOf) {
  const [head, ...rest] = source.split(/^(?=__d\()/m);
  const last = rest.pop();
  const end = last.indexOf('\n__r(') + 1;
  const modules = [...rest, last.slice(0, end)];
  const isLater = (code) => {
    const [, id] = code.match(/},(\d+),\[[^\]]*\]\);\s*$/) ?? [];
    return later.some((part) => part.test(pathOf.get(Number(id))));
  };
  const atOnce = modules.filter((code) => !isLater(code));
  const [first, ...others] = divide(atOnce, PARTS);
  return [
    COMPILED_AT_ONCE + head + first,
    ...others.map((code) => COMPILED_AT_ONCE + code),
    modules.filter(isLater).join(''),
    last.slice(end), // runs the app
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
    const artifacts = arrange(script.source, pathOf).map((source, index) => {
      const filename = script.filename.replace(/\.js$/, `-${index}.js`);
      return { ...script, filename, source };
    });
    return { ...result, artifacts };
  };
  return Object.assign(arranged, serialize);
};
