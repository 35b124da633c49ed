namespace VEM.Tests;

/// <summary>Tests that fail by a fault of the system on which they run.</summary>
sealed record KnownFault(string Test, string Reason)
{
    public static KnownFault[] Read(string file) =>
        [
            .. File.ReadLines(file)
                .Where(line => line.Length > 0 && line[0] != '#')
                .Select(line => line.Split(' ', 2, StringSplitOptions.TrimEntries))
                .Select(parts => new KnownFault(parts[0], parts[1])),
        ];

    public bool Concerns(string test) => test.StartsWith(Test, StringComparison.Ordinal);
}
