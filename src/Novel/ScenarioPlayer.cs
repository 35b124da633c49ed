namespace VEM.Novel;

/// <summary>
/// Runs the commands of a chapter. Each starts when the previous one has stopped waiting and its own pictures are loaded.
/// </summary>
public sealed class ScenarioPlayer(ScenarioEngine engine)
{
    /// <summary>How many commands ahead pictures are loaded.</summary>
    const int Foresight = 10;

    /// <summary>The most commands in one frame: a scenario that loops without waiting must not freeze the game.</summary>
    const int MostInAFrame = 200;

    readonly Stack<int> calls = [];
    List<ScenarioCommand> commands = [];
    int next;
    int? loadedFor;

    public bool IsPlaying { get; private set; }

    /// <summary>The command that is being waited for.</summary>
    public ScenarioCommand? Current { get; private set; }

    /// <summary>Seconds since it began.</summary>
    public float Waited { get; private set; }

    internal Dictionary<string, string> Variables { get; } = [];

    /// <summary>
    /// Raised in each frame while a command is being waited for, before it is asked whether it has ended. Input given in a handler still
    /// counts.
    /// </summary>
    public event Action<ScenarioCommand>? Waiting;

    public void End() => (IsPlaying, Current) = (false, null);

    internal void Begin(ChapterFile chapter, int start)
    {
        (commands, next, loadedFor, Current, IsPlaying) = (chapter.Commands, start, null, null, true);
        calls.Clear();
        Variables.Clear();
    }

    /// <param name="target">Null ends the scenario; the missing label was reported when the chapter was read.</param>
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
            // One tap ends one wait.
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
        if (loadedFor != next)
            engine.Files.Keep(engine.Layers.Resources.Concat(commands.Skip(next).Take(Foresight).SelectMany(command => command.Graphics)));
        loadedFor = next;
        return commands[next].Graphics.All(engine.Files.IsReady);
    }
}
