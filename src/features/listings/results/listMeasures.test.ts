const { measureItemLayout, measureParentSize } = require('../../../../scripts/replacements/listMeasures');

/** As a browser measures it. */
const view = (height: number) => ({
  clientWidth: height && 390,
  clientHeight: height,
  getBoundingClientRect: () => ({ x: 0, y: 0, width: height && 390, height }),
});

test('a list that another screen covers keeps its size, and that of its rows', () => {
  const list = view(650);
  measureParentSize(list);
  Object.assign(list, view(0));
  expect(measureParentSize(list)).toMatchObject({ width: 390, height: 650 });
  expect(measureItemLayout(view(0), { width: 390, height: 500 })).toMatchObject({ width: 390, height: 500 });
});
