namespace VEM.Novel;

/// <summary>Runs the commands of a chapter, each when the one before has stopped waiting and its pictures are there.</summary>
public sealed class ScenarioPlayer(ScenarioEngine engine)
{
    /// <summary>So many commands ahead the pictures are loaded.</summary>
    const int Foresight = 10;

    /// <summary>A scenario that goes round without waiting must not take the frame, and the skip button, with it.</summary>
    const int MostInAFrame = 200;

    readonly Stack<int> calls = [];
    List<ScenarioCommand> commands = [];
    int next;
    int? loadedFor;

    public bool IsPlaying { get; private set; }

    /// <summary>The command that waits.</summary>
    public ScenarioCommand? Current { get; private set; }

    /// <summary>Seconds since it began.</summary>
    public float Waited { get; private set; }

    internal Dictionary<string, string> Variables { get; } = [];

    /// <summary>Each frame while a command waits, before it is asked: input that is given now counts.</summary>
    public event Action<ScenarioCommand>? Waiting;

    public void End() => (IsPlaying, Current) = (false, null);

    internal void Begin(ChapterFile chapter, int start)
    {
        (commands, next, loadedFor, Current, IsPlaying) = (chapter.Commands, start, null, null, true);
        calls.Clear();
        Variables.Clear();
    }

    /// <param name="target">None, which was reported when the chapter was read, ends the scenario.</param>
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
