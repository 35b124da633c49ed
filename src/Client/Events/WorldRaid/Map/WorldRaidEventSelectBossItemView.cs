namespace VEM.Events;

/// <summary>One boss on the map, with its HP and its marks. It is a still picture that moves while the pointer is over it.</summary>
[FromTemplate]
public sealed class WorldRaidEventSelectBossItemView : Component
{
    const float PointTime = 0.1f;
    const float PointedScale = 1.05f;
    const float PointedWind = 2;
    const float HazardFill = 0.35f;
    const float MoveTime = 0.8f;
    const float RiseTime = 1;
    const float UncoverTime = 0.1f;

    static readonly SKColor shadowTint = SKColor.Parse("#302858");
    static readonly SKColor fallenTint = SKColor.Parse("#a0a0c0");

    ButtonWrapper_Skeleton bossIconButtonnWrapper = null!;
    CanvasGroup bossIconCanvasGroup = null!;
    SceneObject stillBossIconObject = null!;
    SpriteView spriteBossIconView = null!;
    SceneObject skeletonBossIconObject = null!;
    SkeletonGraphic effectSkeletonUi = null!;
    SkeletonGraphic destructionSkeletonUi = null!;

    /// <summary>The clouds that hide a boss until it is unlocked.</summary>
    CanvasGroup hideBossIconCanvasGroup = null!;

    VEMTextLabel conditionText = null!;

    /// <summary>The clouds in front of a boss that is beaten, or has to wait because the player fights another one.</summary>
    CanvasGroup afterTheDefeatCanvasGroup = null!;

    VEMTextLabel nameText = null!;
    SceneObject gaugeRoot = null!;
    SpriteView hpBarSpriteView = null!;
    Image currentHpBar = null!;
    CursorFlash cursorFlash = null!;
    VEMTextLabel percentText = null!;
    SceneObject dropObject = null!;
    SceneObject unchallengedObject = null!;
    SceneObject challengeObject = null!;
    SceneObject complete = null!;

    /// <summary>Whether the last boss is just appearing. Meanwhile, the pointer doesn't change the boss's size.</summary>
    bool isReleasing;

    public WorldRaidEventBossDetailData Boss { get; private set; } = null!;
    public ButtonWrapper Button => bossIconButtonnWrapper;

    /// <summary>Loads the pictures of a boss. A boss without a picture is hidden.</summary>
    public async Task Load(WorldRaidEventBossDetailData boss)
    {
        Boss = boss;
        bossIconButtonnWrapper.Object.SetActive(boss.IllustId > 0);
        if (boss.IllustId < 1)
            return;
        Task<SkeletonData?> wind = AssetWrapper<SkeletonData>.Hold(WorldRaidArt.Wind, Gone);
        await Task.WhenAll(
            wind,
            bossIconButtonnWrapper.SetSkeletonData(WorldRaidArt.ButtonFace(boss.IllustId), loadedActiveChange: false),
            spriteBossIconView.UpdateRender(WorldRaidArt.ButtonStill(boss.IllustId)),
            hpBarSpriteView.UpdateRender(WorldRaidArt.HpBar(boss.IllustId))
        );
        effectSkeletonUi.Data = await wind;
        effectSkeletonUi.StartingSkin = $"{boss.IllustId}";
    }

    public void Show(WorldRaidEventBossDetailData boss, bool isAnyChallenged)
    {
        (Boss, isReleasing) = (boss, false);
        GameLoop.Current.Motion.Stop(Object);
        (Place.LocalPosition, Place.LocalScale) = (boss.Place.Position, new(boss.Place.Scale));
        nameText.SetText(boss.Name);
        conditionText.SetText(boss.UnlockConditionText);
        bossIconCanvasGroup.Alpha = 1;
        effectSkeletonUi.Object.SetActive(boss.IsUnlock);
        ShowCover(hideBossIconCanvasGroup, !boss.IsUnlock);
        ShowCover(afterTheDefeatCanvasGroup, isAnyChallenged && boss is { IsEndBoss: false, IsChallenge: false, IsUnlock: true });
        gaugeRoot.SetActive(!boss.IsEndBoss);
        UpdateHp(boss.Hp);
        ShowMarks(areShown: boss.IsUnlock);
        percentText.Object.SetActive(!boss.IsDead);
        // Show a boss that was just beaten as alive. It is marked as beaten when it bursts.
        ShowFall(boss is { IsUnlock: true, IsDead: true, IsFirstViewSubjugation: false });
        ShowLife(isOver: false);
    }

    public void Point(bool isOver)
    {
        if (isReleasing)
            return;
        UIUtility.Scale(Object, PointTime, Place.LocalScale.X, Boss.Place.Scale * (isOver ? PointedScale : 1), easeType: Ease.InOutBack);
        Object.SetAsLastSibling();
        ShowLife(isOver);
    }

    public async Task Burst(CancellationToken stop)
    {
        const float Blows = 0.4f;
        const float Reach = 14;
        UIUtility.ShakePosition(bossIconCanvasGroup.Object, Blows, () => ShowFall(hasFallen: true), Reach, Reach, isLocal: true);
        await destructionSkeletonUi.PlayOnce(WorldRaidArt.Destruction, "attack", stop);
    }

    // The appearance of the last boss ------------------------------------------------------------------------------

    /// <summary>Shows this boss as it was before the last boss appeared.</summary>
    public void AwaitRelease()
    {
        isReleasing = true;
        ShowMarks(areShown: false);
        percentText.Object.SetActive(false);
        ShowFall(hasFallen: false);
        ShowCover(Boss.IsEndBoss ? hideBossIconCanvasGroup : afterTheDefeatCanvasGroup, isShown: true);
        UpdateHp(Boss.Hp with { Hp = 0 });
        if (!Boss.IsEndBoss)
            return;
        bossIconCanvasGroup.Alpha = 0;
        conditionText.SetText("WARNING");
    }

    public void MoveOn()
    {
        UIUtility.Slide(Object, MoveTime, oncomplete: null, Boss.Place.Position, Boss.After.Position, Ease.InOutQuad);
        if (!Boss.IsEndBoss)
            return;
        UIUtility.Fade(bossIconCanvasGroup.Object, RiseTime, from: 0, to: 1);
        UIUtility.Scale(Object, RiseTime, Boss.Place.Scale, Boss.After.Scale, easeType: Ease.InOutBack);
        Object.SetAsLastSibling();
    }

    public Task Uncover(CancellationToken stop)
    {
        if (Boss.IsUnlock)
            UIUtility.Fade((Boss.IsEndBoss ? hideBossIconCanvasGroup : afterTheDefeatCanvasGroup).Object, UncoverTime, from: 1, to: 0);
        return Clock.Delay(TimeSpan.FromSeconds(UncoverTime), stop);
    }

    public async Task Refill(float seconds, CancellationToken stop)
    {
        WorldRaidHp full = Boss.Hp;
        for (float gone = 0; gone < seconds; gone += Clock.Delta)
        {
            UpdateHp(full with { Hp = Math.Min(full.Hp, (long)(full.MaxHp * (double)gone / seconds)) });
            await Clock.Delay(1, stop);
        }
        UpdateHp(full);
    }

    // Updating single parts of the item ----------------------------------------------------------------------------

    void UpdateHp(WorldRaidHp hp)
    {
        currentHpBar.FillAmount = hp.Fill;
        percentText.SetText($"{hp.Percent}<size=70%>%</size>");
    }

    void ShowMarks(bool areShown)
    {
        dropObject.SetActive(areShown && Boss.IsDrop);
        challengeObject.SetActive(areShown && Boss.IsChallenge);
        unchallengedObject.SetActive(areShown && Boss is { IsBattled: false, IsChallenge: false });
    }

    void ShowFall(bool hasFallen)
    {
        complete.SetActive(hasFallen);
        bossIconCanvasGroup.Tint =
            hasFallen ? fallenTint
            : Boss.IsUnlock ? SKColors.White
            : shadowTint;
    }

    /// <summary>
    /// Shows the boss as a still picture or, under the pointer, as a moving figure. Under the pointer, the wind around it is faster, and a
    /// nearly empty HP gauge blinks more strongly.
    /// </summary>
    void ShowLife(bool isOver)
    {
        stillBossIconObject.SetActive(!isOver);
        skeletonBossIconObject.SetActive(isOver);
        if (isOver)
            bossIconButtonnWrapper.MouseOverAnim();
        effectSkeletonUi.TimeScale = isOver ? PointedWind : 1;
        (cursorFlash.UpSpeed, cursorFlash.DownSpeed, cursorFlash.MinAlpha, cursorFlash.UpWait, cursorFlash.DownWait) =
            isOver && Boss.Hp.Fill <= HazardFill ? (1f, 1f, 0.55f, 0.9f, 0.3f) : (0.25f, 0.1f, 0.81f, 1f, 0.46f);
    }

    static void ShowCover(CanvasGroup cover, bool isShown)
    {
        cover.Alpha = 1;
        cover.Object.SetActive(isShown);
    }
}
