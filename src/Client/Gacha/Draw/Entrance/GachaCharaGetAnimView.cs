namespace VEM.Gacha;

/// <summary>
/// Presents characters one after another: first a card, then the character herself with her name. A tap ends the current part. If the
/// player skips, only new characters and those of the highest rarity are still presented. Only the current character's pictures are kept in
/// memory. They are loaded while her card is shown.
/// </summary>
[FromTemplate]
public sealed class GachaCharaGetAnimView : Component
{
    public const string Template = "Assets/Prefabs/View/Gacha/GachaCharaGetAnim.prefab";

    GachaGetCharaIntro IntroAnim = null!;
    GachaGetCharaAnim CharaAnim = null!;
    GachaGetCharaNameAnim CharaNameAnim = null!;
    SceneObject CharaGetRoot = null!;
    SceneObject tapHint = null!;
    CustomEventView Trigger = null!;
    TimelinePlayer flash = null!;
    ButtonWrapper skipRest = null!;

    /// <summary>Begins when a tap shows a character's name early. Only when she can have read the name do steady taps leave the character.</summary>
    readonly EarlyTapGuard guard = new() { SecondsToRead = 0.8 };

    bool isEndTap;
    bool isSkip;
    bool isNotSkip;
    bool isCovered;

    /// <summary>Raised when the next character is presented. The value says whether the player can skip her.</summary>
    public event Action<bool>? ChangeSkipBtnStatus;

    protected override void Awake()
    {
        Trigger.Initialize(CustomeEventType.Click);
        Trigger.OnClick.WithoutDoubles().Subscribe(_ => Tap()).RegisterTo(Gone);
        skipRest.OnClick.Subscribe(_ => SkipRest()).RegisterTo(Gone);
    }

    /// <summary>Loads the assets that all entrances share.</summary>
    /// <param name="shown">Releases the assets when it is cancelled.</param>
    public Task Setup(CancellationToken shown) =>
        Task.WhenAll(IntroAnim.LoadAsset(shown), CharaAnim.LoadAsset(shown), CharaNameAnim.LoadAsset(shown));

    /// <summary>Plays the entrance animations of all drawn characters. The screen is white before and after them.</summary>
    public async Task CharaAnimPlay(IEnumerable<GachaEmissionModel> results, CancellationToken stop)
    {
        Open();
        // The screen is already white, so the first transition to white is left out.
        isCovered = true;
        foreach (GachaEmissionModel result in results)
        {
            if (isSkip && !result.IsNew && !result.IsTop)
                continue;
            isNotSkip = result.IsNew && result.IsTop;
            ChangeSkipBtnStatus?.Invoke(!isNotSkip);
            await Present(result, stop);
        }
        await Cover(stop);
    }

    /// <summary>
    /// Plays one character's entrance animation in full, in front of the current screen. Hides this view after the last tap.
    /// </summary>
    /// <param name="isFollowed">Whether further entrances follow. If so, a button skips them and the rest of this one.</param>
    /// <returns>Whether the player has skipped.</returns>
    public async Task<bool> Replay(GachaEmissionModel result, CancellationToken stop, bool isFollowed = false)
    {
        using var shown = CancellationTokenSource.CreateLinkedTokenSource(stop, Gone);
        try
        {
            Open();
            isNotSkip = true;
            await Setup(shown.Token);
            skipRest.Object.SetActive(isFollowed);
            await Present(result, shown.Token);
            skipRest.Object.SetActive(false);
            await Reveal(shown.Token);
            return isSkip;
        }
        finally
        {
            Close();
            shown.Cancel();
        }
    }

    public void SkipAction() => isSkip |= !isNotSkip;

    public void Close()
    {
        if (IsDestroyed)
            return;
        flash.Stop();
        Object.SetActive(false);
    }

    void Open()
    {
        (isSkip, isCovered) = (false, false);
        Object.SetActive(true);
    }

    void Tap()
    {
        if (isNotSkip || isCovered || !guard.CanHaveRead)
            return;
        SoundManager.Instance.PlaySe(Se.Select);
        isEndTap = true;
    }

    void SkipRest()
    {
        SoundManager.Instance.PlaySe(Se.Decide);
        isSkip = true;
    }

    async Task Present(GachaEmissionModel result, CancellationToken stop)
    {
        using var shown = CancellationTokenSource.CreateLinkedTokenSource(stop, Gone);
        try
        {
            isSkip = false;
            Task<EntranceArt> art = EntranceArt.Load(result, shown.Token);
            await IntroPlay(result, shown.Token);
            await BodyPlay(await art, result, shown.Token);
            await CharaNameAnimPlay(result, shown.Token);
            await Cover(shown.Token);
        }
        finally
        {
            if (!IsDestroyed)
                Clear();
            shown.Cancel();
        }
    }

    async Task IntroPlay(GachaEmissionModel result, CancellationToken stop)
    {
        await Cover(stop);
        int channel = SoundManager.Instance.CurrentSeChannel;
        CharaGetRoot.SetActive(true);
        IntroAnim.StartAnim(result);
        await Reveal(stop);
        await Watch(() => IntroAnim.IsEnd, stop);
        await Cover(stop);
        SoundManager.Instance.StopSe(channel);
        IntroAnim.DisableAnim();
    }

    async Task BodyPlay(EntranceArt art, GachaEmissionModel result, CancellationToken stop)
    {
        if (isSkip)
            return;
        int channel = SoundManager.Instance.CurrentSeChannel;
        CharaAnim.StartAnim(art, result.CutType);
        await Reveal(stop);
        await Watch(() => CharaAnim.IsEnd, stop);
        if (!CharaAnim.IsEnd)
            SoundManager.Instance.StopSe(channel);
        CharaAnim.StartAnim_wait();
    }

    async Task CharaNameAnimPlay(GachaEmissionModel result, CancellationToken stop)
    {
        if (isSkip)
            return;
        isEndTap = false;
        CharaNameAnim.StartAnim(result);
        await Watch(() => CharaNameAnim.IsEnd, stop);
        if (isEndTap)
            guard.Begin();
        CharaNameAnim.ActiveIcon(result);
        isNotSkip = false;
        tapHint.SetActive(true);
        isEndTap = false;
        await Watch(() => false, stop);
    }

    void Clear()
    {
        IntroAnim.DisableAnim();
        CharaAnim.DisableAnim();
        CharaNameAnim.DisableAnim();
        tapHint.SetActive(false);
        CharaGetRoot.SetActive(false);
        SoundManager.Instance.AllStopVoice();
    }

    /// <summary>Waits until a part of the animation has ended, or the player taps or skips.</summary>
    Task Watch(Func<bool> isOver, CancellationToken stop) => Clock.Until(() => isOver() || isEndTap || isSkip, stop);

    async Task Cover(CancellationToken stop)
    {
        if (isCovered)
            return;
        isCovered = true;
        await Flash("Cover", stop);
    }

    Task Reveal(CancellationToken stop)
    {
        (isCovered, isEndTap) = (false, false);
        return Flash("Reveal", stop);
    }

    Task Flash(string clip, CancellationToken stop)
    {
        flash.Play(clip);
        return Clock.Until(() => !flash.IsPlaying, stop);
    }
}
