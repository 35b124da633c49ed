using Xunit.Abstractions;

namespace VEM.Tests;

/// <summary>With <c>TEST_SHARE=2/4</c> this process runs the second of four shares. Every class is in exactly one.</summary>
public sealed class TestShare : ITestCollectionOrderer
{
    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> testCollections)
    {
        int[] share = [.. (Environment.GetEnvironmentVariable("TEST_SHARE") ?? "1/1").Split('/').Select(int.Parse)];
        // Walks take longest, so they are dealt first.
        return testCollections
            .OrderByDescending(tests => tests.DisplayName.Contains("Walk"))
            .ThenBy(tests => tests.DisplayName, StringComparer.Ordinal)
            .Where((_, place) => place % share[1] == share[0] - 1);
    }
}
