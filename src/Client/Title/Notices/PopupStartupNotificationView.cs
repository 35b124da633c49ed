namespace VEM.Title;

[FromTemplate]
public sealed class PopupStartupNotificationView : PopupViewBase
{
    SpriteView sprite = null!;
    ArrowButtonView arrowButton = null!;
    CarouselIndicator indicator = null!;
    VEMToggleButton toggleButton = null!;

    /// <summary>The frame around the notice's period.</summary>
    SceneObject ScheduleObj = null!;

    VEMTextLabel scheduleText = null!;

    /// <summary>The clicks on the arrows: -1 for the previous notice, 1 for the next one.</summary>
    public Observable<int> OnClickArrow => arrowButton.OnClick.Where(_ => CanTurn);
    public Observable<Unit> OnClickCheck => toggleButton.OnClick.TakeUntil(Gone);

    protected override bool IsOnlyToRead => true;

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        arrowButton.Initialize();
    }

    public void UpdateToggleSelected(bool selected) => toggleButton.SetSelected(selected);

    /// <summary>Shows one of the notices. The task ends when its picture is visible.</summary>
    public Task UpdatePage(string path, string schedule, int index, int count)
    {
        indicator.CreateIndicator(count, isNotDefaltSizeOver: false);
        indicator.SetIndicator(index);
        arrowButton.SetActiveArrow(count > 1);
        arrowButton.UpdateInteractableLeft(index > 0);
        arrowButton.UpdateInteractableRight(index < count - 1);
        ScheduleObj.SetActive(schedule.Length > 0);
        scheduleText.SetText(schedule);
        return TurnTo(sprite.UpdateRender(path));
    }
}
