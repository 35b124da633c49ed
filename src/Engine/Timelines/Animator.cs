namespace VEM.Engine;

/// <summary>
/// Plays the clip of its current <see cref="AnimatorState"/>. It starts with the first state, or with the one that matches its parameters.
/// Everything that a state has animated is reset when the state ends, and when the animator is hidden or disabled.
/// </summary>
public sealed class Animator : ClipPlayer, ITemplateLink
{
    readonly Dictionary<string, int> parameters = [];
    List<AnimatorState>? states;
    AnimatorState? state;
    SceneObject? controller;

    /// <summary>The state that was requested while the animator was not running.</summary>
    (AnimatorState State, float Part)? asked;

    /// <summary>The name of the current state.</summary>
    public string State => ClipName;

    /// <summary>The progress of the state's clip, from 0 to 1.</summary>
    public float NormalizedTime
    {
        get => Duration > 0 ? Time / Duration : 1;
        set => Enter(state, value);
    }

    private protected override string ClipName => state?.Name ?? "";
    private protected override float GivenLength => state?.Length ?? 0;
    private protected override bool Repeats => state is { Loop: true };

    List<AnimatorState> States => states ??= [.. Own<AnimatorState>()];

    /// <summary>
    /// Changes to a state. If it is already being played, it continues. A hidden or disabled animator changes when it is shown.
    /// </summary>
    public void Play(string name)
    {
        if (!IsPlaying || name != State)
            Enter(Named(name));
    }

    /// <summary>Starts the state for this trigger, even if it is already being played.</summary>
    public void SetTrigger(string name) =>
        Enter(States.Find(each => each.When == name) ?? throw new ArgumentException($"No state of {Object} waits for {name}."));

    /// <summary>Changes to the state for this value, if there is one and the value is new.</summary>
    public void SetInteger(string name, int value)
    {
        if (parameters.TryGetValue(name, out int before) && before == value)
            return;
        parameters[name] = value;
        if (WaitingFor(name, value) is { } wanted && wanted != state)
            Enter(wanted);
    }

    /// <summary>
    /// Replaces the states and tracks by those of a template, and starts again. The tracks of the template's root animate the animator's
    /// own object.
    /// </summary>
    public void SetController(Template? template)
    {
        Rewind();
        controller?.DestroyNow();
        controller = template?.Instantiate(Object);
        foreach (TrackBase track in controller?.Components.OfType<TrackBase>() ?? [])
            track.Target = Object;
        states = null;
        state = null;
        asked = null;
        if (IsRunning)
            Begin();
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Begin();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        Rewind();
        state = null;
    }

    private protected override void OnEnd()
    {
        if (state is { Next.Length: > 0 })
            Enter(Named(state.Next));
        else
            Halt();
    }

    void Begin()
    {
        Gather();
        AnimatorState? first = parameters.Select(each => WaitingFor(each.Key, each.Value)).FirstOrDefault(each => each is not null);
        Enter(asked?.State ?? first ?? States.FirstOrDefault(), asked?.Part ?? 0);
    }

    void Enter(AnimatorState? wanted, float part = 0)
    {
        asked = IsRunning || wanted is null ? null : (wanted, part);
        if (!IsRunning)
            return;
        Rewind();
        state = wanted;
        Choose();
        Run();
        Time = part * Duration;
    }

    AnimatorState? WaitingFor(string parameter, int value)
    {
        string condition = $"{parameter}={value}";
        return States.Find(each => each.When == condition);
    }

    AnimatorState Named(string name)
    {
        foreach (AnimatorState each in States)
        {
            if (each.Name == name)
                return each;
        }
        throw new ArgumentException($"{Object} has no state {name}.");
    }

    void ITemplateLink.Link()
    {
        foreach (string name in Own<ClipPart>().SelectMany(part => part.In).Concat(States.Select(each => each.Next)))
        {
            if (name.Length > 0 && !States.Exists(each => each.Name == name))
                throw new FormatException($"The animator has no state {name}.");
        }
    }
}
