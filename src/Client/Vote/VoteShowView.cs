namespace VEM.Vote;

/// <summary>Plays the staged animations of the vote and of its result, and lets the player skip them.</summary>
[FromTemplate]
public sealed class VoteShowView : Component
{
    public const string Opening = "start";
    public const string Lasting = "loop";

    readonly Subject<string> onCue = new();
    bool isAnimatinoEnd;

    SkeletonGraphic figure = null!;
    CustomEventView SkipPanel = null!;

    /// <summary>The player has tapped since <see cref="AllowSkip"/>.</summary>
    public bool IsSkip { get; private set; }

    /// <summary>The animation's events, but for its sounds, which are played here.</summary>
    public Observable<string> OnCue => onCue;

    public Skeleton? Skeleton => figure.Skeleton;

    public static Task<SkeletonData?> Load(string folder, string name, CancellationToken owner) =>
        AssetWrapper<SkeletonData>.Hold($"Assets/AssetBundles/Popuplarity/{folder}/{name}/{name}_SkeletonData.asset", owner);

    public void Initialize()
    {
        SkipPanel.Initialize(CustomeEventType.Click);
        SkipPanel.OnClick.Subscribe(_ => IsSkip = true);
    }

    public void AllowSkip()
    {
        IsSkip = false;
        SkipPanel.Object.SetActive(true);
    }

    /// <summary>Plays an animation once, and then the lasting one where the staging has it. A missing staging is over at once.</summary>
    public void Play(SkeletonData? staging, string animation = Opening)
    {
        figure.Data = staging;
        figure.Object.SetActive(staging is not null);
        isAnimatinoEnd = staging is null;
        if (figure.State is not { } state)
            return;
        state.Event += (_, passed) => Hear(passed.Name);
        state.SetAnimation(0, animation, loop: false).Complete += _ =>
        {
            isAnimatinoEnd = true;
            if (staging?.FindAnimation(Lasting) is not null)
                state.SetAnimation(0, Lasting, loop: true);
        };
        // No frame shows all its props in a heap.
        figure.Update(0);
    }

    /// <summary>Ends some seconds after the first animation has, or as soon as the player skips.</summary>
    public async Task Watch(float linger, CancellationToken stop)
    {
        await Clock.Until(() => isAnimatinoEnd || IsSkip, stop);
        double end = Clock.Now + linger;
        await Clock.Until(() => Clock.Now >= end || IsSkip, stop);
    }

    public void End()
    {
        SkipPanel.Object.SetActive(false);
        Play(staging: null);
    }

    void Hear(string name)
    {
        if (name.Contains("SE"))
            GameUtility.PlaySe(name);
        else
            onCue.OnNext(name);
    }
}
