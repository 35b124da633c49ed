namespace VEM.Title;

[FromTemplate]
public sealed class PopupStartupNotificationView : PopupViewBase
{
    SpriteView sprite = null!;
    ArrowButtonView arrowButton = null!;
    CarouselIndicator indicator = null!;
    VEMToggleButton toggleButton = null!;

    /// <summary>What frames the period.</summary>
    SceneObject ScheduleObj = null!;

    VEMTextLabel scheduleText = null!;

    /// <summary>-1 for the notice before, 1 for the next.</summary>
    public Observable<int> OnClickArrow => arrowButton.OnClick;
    public Observable<Unit> OnClickCheck => toggleButton.OnClick.TakeUntil(Gone);

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        arrowButton.Initialize();
    }

    public void UpdateToggleSelected(bool selected) => toggleButton.SetSelected(selected);

    /// <summary>Shows one of so many notices; the task ends when its picture is there.</summary>
    public Task UpdatePage(string path, string schedule, int index, int count)
    {
        indicator.CreateIndicator(count, isNotDefaltSizeOver: false);
        indicator.SetIndicator(index);
        arrowButton.SetActiveArrow(count > 1);
        arrowButton.UpdateInteractableLeft(index > 0);
        arrowButton.UpdateInteractableRight(index < count - 1);
        ScheduleObj.SetActive(schedule.Length > 0);
        scheduleText.SetText(schedule);
        return sprite.UpdateRender(path);
    }
}
