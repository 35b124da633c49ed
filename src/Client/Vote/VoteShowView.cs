namespace VEM.Vote;

/// <summary>Plays the animations of the vote and of its result, and lets the player skip them.</summary>
[FromTemplate]
public sealed class VoteShowView : Component
{
    public const string Opening = "start";
    public const string Lasting = "loop";

    readonly Subject<string> onCue = new();
    bool isAnimatinoEnd;

    SkeletonGraphic figure = null!;
    CustomEventView SkipPanel = null!;

    /// <summary>Whether the player has tapped since the last call of <see cref="AllowSkip"/>.</summary>
    public bool IsSkip { get; private set; }

    /// <summary>Raised for each event in the animation, with its name. Events for sound effects aren't reported, but played here.</summary>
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

    /// <summary>
    /// Plays an animation once, and then repeats <see cref="Lasting"/> if it exists. Without <paramref name="staging"/>, the animation
    /// counts as ended immediately.
    /// </summary>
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
        // Apply the first frame now. Otherwise all parts would be visible in a heap for one frame.
        figure.Update(0);
    }

    /// <summary>Waits until some seconds after the end of the animation, or until the player skips it.</summary>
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
