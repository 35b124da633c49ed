using System.Collections.Concurrent;
using System.Diagnostics;
using System.Reflection;
using VEM.Tests;
using Xunit.Abstractions;
using Xunit.Sdk;

// Runs the tests of assemblies where there is no SDK:
//   WindowsRunner FAULTS Engine.Tests Server.Tests
// Each line of the file FAULTS begins with the name of a test that is left out, or with the beginning of several names.
// If the first argument is a library, its program is run instead, as by "dotnet".
if (args[0].EndsWith(".dll"))
    return AppDomain.CurrentDomain.ExecuteAssembly(args[0], args[1..]);
Environment.SetEnvironmentVariable("DOTNET_HOST_PATH", Environment.ProcessPath);
Trace.Listeners.Clear();
string[] leftOut = [.. File.ReadLines(args[0]).Where(line => line.Length > 0).Select(line => line.Split(' ')[0])];
var results = new ConcurrentBag<TestLog>();
foreach (string name in args[1..])
{
    using var framework = new XunitTestFramework(new TestLog());
    var assembly = Assembly.Load(name);
    ITestFrameworkExecutor executor = framework.GetExecutor(assembly.GetName());
    TestLog found = TestLog.Read(log => framework.GetDiscoverer(Reflector.Wrap(assembly)).Find(false, log, new Options()));
    results.Add(found);
    // Only tests of different collections may run at the same time.
    Parallel.ForEach(
        found
            .Found.Where(test => !leftOut.Any(test.DisplayName.StartsWith))
            .GroupBy(test => test.TestMethod.TestClass.TestCollection.UniqueID),
        new ParallelOptions { MaxDegreeOfParallelism = 4 },
        collection =>
        {
            foreach (ITestCase test in collection)
            {
                TestLog Run() => TestLog.Read(log => executor.RunTests([test], log, new Options()));
                TestLog result = Run();
                // Under Wine, about one in a hundred connections breaks by itself, so a test with many requests can lose one several times
                // in a row. Any other failure is tried again only once. The log shows which tests were tried again.
                for (int tries = 1; result.Failures.Count > 0 && tries < (result.Failures.All(IsBrokenConnection) ? 6 : 2); tries++)
                {
                    Console.WriteLine($"Tried again: {test.DisplayName}\n{string.Join('\n', result.Failures)}\n");
                    result = Run();
                }
                foreach (string failure in result.Failures)
                    Console.WriteLine($"Failed: {test.DisplayName}\n{failure}\n");
                results.Add(result);
            }
        }
    );
}
int passed = results.Sum(result => result.Passed);
int failed = results.Sum(result => result.Failures.Count);
Console.WriteLine($"{passed} passed, {failed} failed");
return failed == 0 && passed > 0 ? 0 : 1;

static bool IsBrokenConnection(string failure) => failure.Contains(nameof(HttpRequestError.ResponseEnded));
