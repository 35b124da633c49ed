namespace VEM.Missions;

/// <summary>A trophy with its twinkling stars, on the shelf or in the detail popup.</summary>
[FromTemplate]
public sealed class TrophyListItemDetailView : Component
{
    const string Folder = "Assets/AssetBundles/Sprites/Trophy/";

    /// <summary>The difference between the number of a trophy's effect and that of its animation.</summary>
    const int EffectOffset = 2;

    readonly LatestOperation starOperation = new();

    SpriteView icon = null!;
    CustomEventView customEventView = null!;
    SkeletonUiView starEffectSkeletonUi = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? nameText;

    [FromTemplate(Optional = true)]
    SceneObject? selectEffect;

    int effectType;

    public Observable<CustomEventData> OnClick => customEventView.OnClick;

    /// <param name="id">The id of the event that a tap raises. The event's type is <paramref name="type"/>.</param>
    public Task Show(TrophyEntity trophy, string name, int id, int type)
    {
        customEventView.Initialize(CustomeEventType.Click);
        customEventView.UpdateView(id, type);
        nameText?.SetText(name);
        effectType = trophy.effect_type;
        return icon.UpdateRender($"{Folder}{trophy.illust_id}.png");
    }

    public void SetActiveSelectEffect(bool isOn) => selectEffect?.SetActive(isOn);

    /// <summary>Shows or hides the stars of the trophy. Some trophies have none.</summary>
    /// <param name="seconds">The position in the stars' animation from which it plays, in seconds.</param>
    public void SetActiveStarEffect(bool isOn, float seconds = 0)
    {
        CancellationToken outdated = starOperation.Begin(Gone);
        starEffectSkeletonUi.Object.SetActive(false);
        if (isOn && effectType != 0)
            Twinkle(seconds, outdated).Forget();
    }

    async Task Twinkle(float seconds, CancellationToken outdated)
    {
        await starEffectSkeletonUi.UpdateRender($"{Folder}item_eff/item_eff_SkeletonData.asset", isAdjust: false);
        string animation = $"item_eff_{effectType + EffectOffset}";
        if (
            outdated.IsCancellationRequested
            || starEffectSkeletonUi.RenderComp is not { } stars
            || stars.Data?.FindAnimation(animation) is null
        )
            return;
        starEffectSkeletonUi.Object.SetActive(true);
        stars.Initialise(overwrite: true);
        stars.State!.SetAnimation(0, animation, loop: true);
        stars.Update(seconds);
    }
}
