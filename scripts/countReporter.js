/** Closes the run with what passed only at the second try, and how many tests passed and failed. */
module.exports = class CountReporter {
  onRunComplete(_contexts, { numPassedTests, numFailedTests, numFailedTestSuites, testResults }) {
    const tests = testResults.flatMap((suite) => suite.testResults);
    for (const { status, invocations, fullName } of tests)
      if (status === 'passed' && invocations > 1) console.log(`At the second try: ${fullName}`);
    const failed = Math.max(numFailedTests, numFailedTestSuites);
    console.log(`${numPassedTests} passed, ${failed} failed`);
  }
};
