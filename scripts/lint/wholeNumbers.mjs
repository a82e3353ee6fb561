const FRACTION = /(^|_)(amount|cost|harga|indicator|percent|price|qty|rate|share|stock)(_|$)/;

/** `tryParseInt` cuts decimals. The last name in its argument tells whether the value may have some. */
export const wholeNumbers = {
  create: (context) => ({
    CallExpression(node) {
      if (node.callee.name !== 'tryParseInt') return;
      const name = context.sourceCode.getText(node.arguments[0]).match(/\w+(?=\W*$)/)?.[0];
      if (FRACTION.test(name))
        context.report({ node, message: `"${name}" may have decimals: read it with readNumber().` });
    },
  }),
};
