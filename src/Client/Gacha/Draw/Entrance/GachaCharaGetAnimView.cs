namespace VEM.Gacha;

/// <summary>
/// Presents characters one after the other: card, body and name plate. A tap ends what is shown, and a skip leaves out all who are
/// neither new nor of the top rarity. Only the character who is shown has her pictures loaded; they come while her card plays.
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

    bool isEndTap;
    bool isSkip;
    bool isNotSkip;
    bool isCovered;

    /// <summary>Tells at the start of each character whether she can be skipped.</summary>
    public event Action<bool>? ChangeSkipBtnStatus;

    protected override void Awake()
    {
        Trigger.Initialize(CustomeEventType.Click);
        Trigger.OnClick.Subscribe(_ => Tap()).RegisterTo(Gone);
        skipRest.OnClick.Subscribe(_ => SkipRest()).RegisterTo(Gone);
    }

    /// <summary>Loads what all entrances share.</summary>
    /// <param name="shown">Gives it back.</param>
    public Task Setup(CancellationToken shown) =>
        Task.WhenAll(IntroAnim.LoadAsset(shown), CharaAnim.LoadAsset(shown), CharaNameAnim.LoadAsset(shown));

    /// <summary>Plays a draw's entrances, from white to white.</summary>
    public async Task CharaAnimPlay(IEnumerable<GachaEmissionModel> results, CancellationToken stop)
    {
        Open();
        // The screen is white already.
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

    /// <summary>Plays one entrance in full over whatever screen holds this view, and takes it away after the closing tap.</summary>
    /// <param name="isFollowed">Whether others come after her, whom the player may skip together with the rest of hers.</param>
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
        if (isNotSkip || isCovered)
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
        CharaNameAnim.ActiveIcon(result);
        isNotSkip = false;
        tapHint.SetActive(true);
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

    /// <summary>Waits until something is over, or the player has had enough of it.</summary>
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
