/** Prints at the end which tests passed only when repeated, and how many passed and failed. */
module.exports = class CountReporter {
  onRunComplete(_contexts, { numPassedTests, numFailedTests, numFailedTestSuites, testResults }) {
    const tests = testResults.flatMap((suite) => suite.testResults);
    for (const { status, invocations, fullName } of tests)
      if (status === 'passed' && invocations > 1) console.log(`At the second try: ${fullName}`);
    const failed = Math.max(numFailedTests, numFailedTestSuites);
    console.log(`${numPassedTests} passed, ${failed} failed`);
  }
};
