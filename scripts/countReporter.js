/** Prints at the end which tests passed only when repeated, and how many passed and failed. */
module.exports = class CountReporter {
  /**
   * Leaves out what the code has logged in files that passed: most of it is about failures that
   * their tests cause. The default reporter prints the rest, so it has to come after this one.
   */
  onTestResult(_test, result) {
    if (!result.failureMessage) result.console = undefined;
  }

  onRunComplete(_contexts, { numPassedTests, numFailedTests, numFailedTestSuites, testResults }) {
    const tests = testResults.flatMap((suite) => suite.testResults);
    for (const { status, invocations, fullName } of tests)
      if (status === 'passed' && invocations > 1) console.log(`At the second try: ${fullName}`);
    const failed = Math.max(numFailedTests, numFailedTestSuites);
    console.log(`${numPassedTests} passed, ${failed} failed`);
  }
};
