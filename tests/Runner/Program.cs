using System.Diagnostics;
using System.Reflection;
using VEM.Tests;
using Xunit.Abstractions;
using Xunit.Sdk;

// Runs the tests of these assemblies where there is no SDK:
//   Runner FAULTS Engine.Tests Server.Tests
// Each line of the file FAULTS has the name of a test, or its beginning, that this system can't pass, and the reason.
Trace.Listeners.Clear();
KnownFault[] known = KnownFault.Read(args[0]);
int passed = 0;
int failed = 0;
foreach (string name in args[1..])
{
    using var framework = new XunitTestFramework(new TestLog());
    var assembly = Assembly.Load(name);
    ITestFrameworkExecutor executor = framework.GetExecutor(assembly.GetName());
    ITestCase[] all = TestLog.Read(log => framework.GetDiscoverer(Reflector.Wrap(assembly)).Find(false, log, new Options())).Found;
    ITestCase[] tests = [.. all.Where(test => !known.Any(fault => fault.Concerns(test.DisplayName)))];
    TestLog[] results = [.. tests.Select(test => OnOwnThread(() => TestLog.Read(log => executor.RunTests([test], log, new Options()))))];
    passed += results.Sum(result => result.Passed);
    failed += results.Sum(result => result.Failed);
}
Console.WriteLine($"{passed} passed, {failed} failed");
return failed == 0 && passed > 0 ? 0 : 1;

// Wine doesn't tidy up a thread on which an exception has left a method that was called by reflection.
static TestLog OnOwnThread(Func<TestLog> work)
{
    TestLog? result = null;
    var thread = new Thread(() => result = work());
    thread.Start();
    thread.Join();
    return result!;
}
