namespace VEM.Novel;

/// <summary>
/// Runs the commands of a chapter. Each starts when the previous one has stopped waiting and its own pictures have been loaded.
/// </summary>
public sealed class ScenarioPlayer(ScenarioEngine engine)
{
    /// <summary>How many commands ahead pictures are loaded.</summary>
    const int PreloadedCommands = 10;

    /// <summary>
    /// The maximum number of commands in one frame, so that a scenario that loops without waiting doesn't block the game.
    /// </summary>
    const int MostInAFrame = 200;

    /// <summary>
    /// The least number of seconds between two changes of the picture while the reader skips. More than three flashes in a second, which are
    /// six changes, can be dangerous for people with epilepsy.
    /// </summary>
    const double Rest = 0.25;

    readonly Stack<int> calls = [];
    List<ScenarioCommand> commands = [];
    int next;
    int? loadedFor;

    public bool IsPlaying { get; private set; }

    /// <summary>The command that is currently waiting.</summary>
    public ScenarioCommand? Current { get; private set; }

    /// <summary>The seconds since it started.</summary>
    public float Waited { get; private set; }

    internal Dictionary<string, string> Variables { get; } = [];

    /// <summary>
    /// Called in each frame while a command is waiting, before it is checked whether it has ended. Input that a handler gives still counts.
    /// </summary>
    public event Action<ScenarioCommand>? Waiting;

    public void End() => (IsPlaying, Current) = (false, null);

    internal void Begin(ChapterFile chapter, int start)
    {
        commands = chapter.Commands;
        next = start;
        loadedFor = null;
        Current = null;
        IsPlaying = true;
        calls.Clear();
        Variables.Clear();
    }

    /// <param name="target">Null ends the scenario. The missing label was reported when the chapter was read.</param>
    internal void GoTo(int? target)
    {
        if (target is { } index)
            next = index;
        else
            End();
    }

    internal void Call(int? target)
    {
        calls.Push(next);
        GoTo(target);
    }

    internal void Return() => GoTo(calls.Count > 0 ? calls.Pop() : null);

    internal void Step()
    {
        Waited += Clock.Delta;
        if (Current is not null)
            Waiting?.Invoke(Current);
        for (int i = 0; i < MostInAFrame && IsPlaying && Current?.Waits?.Invoke(engine) != true; i++)
        {
            // One tap only ends one wait.
            engine.HasInput = false;
            Current = null;
            if (!IsNextReady())
                return;
            (Current, Waited) = (commands[next++], 0);
            Current.Run(engine);
        }
    }

    bool IsNextReady()
    {
        if (engine.Config.IsSkip && Clock.Now - engine.Layers.LastChange is > 0 and < Rest)
            return false;
        if (loadedFor != next)
            engine.Files.Keep(
                engine.Layers.Resources.Concat(commands.Skip(next).Take(PreloadedCommands).SelectMany(command => command.Graphics))
            );
        loadedFor = next;
        return commands[next].Graphics.All(engine.Files.IsReady);
    }
}
