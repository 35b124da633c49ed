namespace VEM.Novel;

/// <summary>A chapter as it was read: the commands of all its scenarios, one after the other.</summary>
public sealed class ChapterFile(ScenarioSettings settings)
{
    public ScenarioSettings Settings => settings;
    public List<ScenarioCommand> Commands { get; } = [];

    /// <summary>At which command each scenario begins.</summary>
    public Dictionary<string, int> Scenarios { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The files that its scenarios use, but for the voices.</summary>
    public HashSet<string> Files { get; } = [];
    public HashSet<string> Voices { get; } = [];

    /// <summary>What is wrong in it, each with file and line. Such rows are left out, and the rest can be played.</summary>
    public List<string> Errors { get; } = [];
}
