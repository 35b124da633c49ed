namespace VEM.Novel;

/// <summary>A parsed chapter: the commands of all its scenarios, one after the other.</summary>
public sealed class ChapterFile(ScenarioDefinitions definitions)
{
    public ScenarioDefinitions Definitions => definitions;
    public List<ScenarioCommand> Commands { get; } = [];

    /// <summary>The index of the first command of each scenario.</summary>
    public Dictionary<string, int> Scenarios { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The files that its scenarios use, except for the voices.</summary>
    public HashSet<string> Files { get; } = [];
    public HashSet<string> Voices { get; } = [];

    /// <summary>The errors in the chapter, with file and line. The invalid rows are left out, so that the rest can be played.</summary>
    public List<string> Errors { get; } = [];
}
