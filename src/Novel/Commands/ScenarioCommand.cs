namespace VEM.Novel;

/// <summary>What a command waits for, as far as the game may want to answer in the reader's place.</summary>
public enum WaitKind
{
    Other,
    Text,
    Choice,
    Input,
    Message,
    Movie,
}

/// <summary>One step of a scenario. It keeps nothing of a play: that is in the engine.</summary>
public sealed record ScenarioCommand(Action<ScenarioEngine> Run)
{
    /// <summary>Asked right after it has run, and then once a frame; the scenario goes on at the first no.</summary>
    public Func<ScenarioEngine, bool>? Waits { get; init; }
    public WaitKind Kind { get; init; }

    /// <summary>It runs only when these are loaded.</summary>
    public GraphicInfo[] Graphics { get; init; } = [];

    /// <summary>The same, followed by a pause.</summary>
    public ScenarioCommand Lasting(float seconds) => this with { Waits = engine => engine.Player.Waited < engine.Config.Seconds(seconds) };
}
