namespace VEM.Novel;

/// <summary>What a command waits for. The game can use this to give the input for the reader.</summary>
public enum WaitKind
{
    Other,
    Text,
    Choice,
    Input,
    Message,
    Movie,
}

/// <summary>One step of a scenario. It has no state of its own: that is in the engine.</summary>
public sealed record ScenarioCommand(Action<ScenarioEngine> Run)
{
    /// <summary>Whether the command is still waiting. Called directly after it has run, and then in each frame.</summary>
    public Func<ScenarioEngine, bool>? Waits { get; init; }
    public WaitKind Kind { get; init; }

    /// <summary>The command is run only after these have been loaded.</summary>
    public GraphicInfo[] Graphics { get; init; } = [];

    /// <summary>The same command, followed by a pause.</summary>
    public ScenarioCommand Lasting(float seconds) => this with { Waits = engine => engine.Player.Waited < engine.Config.Seconds(seconds) };
}
