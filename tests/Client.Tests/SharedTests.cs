using System.Diagnostics;
using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace VEM.Tests;

/// <summary>
/// Divides the tests among several processes, so that all of them end at about the same time. Each process takes the next test class that
/// no other one has started. The started classes are noted in a folder, whose path ./test sets as <c>TEST_SHARES</c>.
/// </summary>
public sealed class SharedTests(IMessageSink log) : XunitTestFramework(log)
{
    static readonly string? shares = Environment.GetEnvironmentVariable("TEST_SHARES");

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName name) =>
        new Executor(name, SourceInformationProvider, DiagnosticMessageSink);

    /// <summary>
    /// Builds the game's content. An editor and "dotnet test" need this; ./test has already done it once for all processes.
    /// </summary>
    static void MakeContent()
    {
        var here = new DirectoryInfo(AppContext.BaseDirectory);
        string tool = Path.Combine(here.Parent!.Parent!.FullName, "ContentBuild", here.Name, "ContentBuild.dll");
        // An editor may use a .NET that isn't on the PATH.
        string dotnet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        using Process making = Process.Start(new ProcessStartInfo(dotnet, [tool]) { WorkingDirectory = here.FullName })!;
        making.WaitForExit();
    }

    static bool TryTake(ITestCollection tests)
    {
        string sign = Path.Combine(shares!, tests.DisplayName);
        try
        {
            File.Open(sign, FileMode.CreateNew).Dispose();
            return true;
        }
        catch (IOException) when (File.Exists(sign))
        {
            return false;
        }
    }

    sealed class Executor(AssemblyName name, ISourceInformationProvider sources, IMessageSink log)
        : XunitTestFrameworkExecutor(name, sources, log)
    {
        protected override async void RunTestCases(
            IEnumerable<IXunitTestCase> tests,
            IMessageSink results,
            ITestFrameworkExecutionOptions options
        )
        {
            if (shares is null)
                MakeContent();
            using var runner = new Runner(TestAssembly, tests, DiagnosticMessageSink, results, options);
            await runner.RunAsync();
        }
    }

    sealed class Runner(
        ITestAssembly assembly,
        IEnumerable<IXunitTestCase> tests,
        IMessageSink log,
        IMessageSink results,
        ITestFrameworkExecutionOptions options
    ) : XunitTestAssemblyRunner(assembly, tests, log, results, options)
    {
        protected override Task<RunSummary> RunTestCollectionAsync(
            IMessageBus bus,
            ITestCollection tests,
            IEnumerable<IXunitTestCase> cases,
            CancellationTokenSource stop
        ) => shares is null || TryTake(tests) ? base.RunTestCollectionAsync(bus, tests, cases, stop) : Task.FromResult(new RunSummary());
    }
}

/// <summary>Runs the tests with random walks first: they take longest, and the last test to begin should be a short one.</summary>
public sealed class WalksFirst : ITestCollectionOrderer
{
    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> testCollections) =>
        testCollections
            .OrderByDescending(tests => tests.DisplayName.Contains("Walk"))
            .ThenBy(tests => tests.DisplayName, StringComparer.Ordinal);
}
