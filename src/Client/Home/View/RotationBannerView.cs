namespace VEM.Home;

/// <summary>A banner in the home screen's carousel.</summary>
[FromTemplate]
public sealed class RotationBannerView : ListItemViewBase<HomeBannerModel>
{
    readonly Subject<CustomEventData> onClick = new();

    SpriteView banner = null!;
    SceneObject scheduleObj = null!;
    VEMTextLabel scheduleText = null!;

    public override Observable<CustomEventData> OnClick => onClick;

    public override void Initialize(CustomeEventType[] events)
    {
        base.Initialize(events);
        eventView.OnClick.Subscribe(click =>
            onClick.OnNext(new CustomEventListContentData(click.Id, click.Type, click.Position, click.PointerEvent, Model!))
        );
    }

    protected override void Draw(HomeBannerModel shown)
    {
        scheduleObj.SetActive(shown.ScheduleEnd.Length > 0);
        scheduleText.SetText($"{shown.ScheduleEnd}まで");
        banner.UpdateRender(shown.GetPath()).Forget();
    }
}
