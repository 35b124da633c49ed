using System.Diagnostics;
using Xunit.Abstractions;

namespace VEM.Tests;

/// <summary>With <c>TEST_SHARE=2/4</c> this process runs the second of four shares. Every class is in exactly one.</summary>
public sealed class TestShare : ITestCollectionOrderer
{
    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> testCollections)
    {
        string? named = Environment.GetEnvironmentVariable("TEST_SHARE");
        if (named is null)
            MakeContent();
        int[] share = [.. (named ?? "1/1").Split('/').Select(int.Parse)];
        // Walks take longest, so they are dealt first.
        return testCollections
            .OrderByDescending(tests => tests.DisplayName.Contains("Walk"))
            .ThenBy(tests => tests.DisplayName, StringComparer.Ordinal)
            .Where((_, place) => place % share[1] == share[0] - 1);
    }

    /// <summary>What ./test does once for all shares, an editor and "dotnet test" leave to the tests.</summary>
    static void MakeContent()
    {
        var here = new DirectoryInfo(AppContext.BaseDirectory);
        string tool = Path.Combine(here.Parent!.Parent!.FullName, "Content", here.Name, "Content.dll");
        using Process making = Process.Start(new ProcessStartInfo("dotnet", [tool]) { WorkingDirectory = here.FullName })!;
        making.WaitForExit();
    }
}
