namespace VEM.Events;

/// <summary>The icon of a drawn prize. It is hidden until its animation shows it. A featured prize then keeps shining.</summary>
[FromTemplate]
public sealed class BoxGachaResultIconView : Component
{
    const string IconEvent = "icon";

    CommonIconView icon = null!;
    TimelinePlayer landing = null!;
    SkeletonGraphic cut = null!;
    SkeletonGraphic glow = null!;
    SceneObject particle = null!;
    SceneObject featureMark = null!;
    CustomEventView trigger = null!;

    public bool IsFeature { get; private set; }
    public Observable<CustomEventData> OnClick => trigger.OnClick;

    protected override void Awake() => trigger.Initialize(CustomeEventType.Click);

    public Task UpdateView(BoxGachaListItemModel prize, SkeletonData? effects)
    {
        IsFeature = prize.IsFeature;
        trigger.UpdateView(prize.GetIdValue(), prize.Type);
        featureMark.SetActive(IsFeature);
        cut.Data = glow.Data = effects;
        foreach (SceneObject part in new[] { landing.Object, cut.Object, glow.Object, particle })
            part.SetActive(false);
        return icon.UpdateReward(prize.Reward, prize.GetIdValue());
    }

    public void ShowAtOnce() => landing.Object.SetActive(true);

    public void PlayAnim()
    {
        cut.Object.SetActive(true);
        if (cut.Restart(IsFeature ? "Cut_2" : "Cut_1") is not { } entry)
        {
            ShowAtOnce();
            return;
        }
        entry.Event += (_, passed) =>
        {
            if (passed.Name == IconEvent)
                Land();
        };
        entry.Then(() => cut.Object.SetActive(false));
    }

    void Land()
    {
        ShowAtOnce();
        landing.Play();
        particle.SetActive(IsFeature);
        glow.Object.SetActive(IsFeature);
        if (IsFeature)
            glow.Restart("icon_effect", loop: true);
    }
}
