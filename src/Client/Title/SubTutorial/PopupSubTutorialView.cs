namespace VEM.Title;

[FromTemplate]
public sealed class PopupSubTutorialView : PopupViewBase
{
    const double SecondsToNotice = 0.5;

    SpriteView sprite = null!;
    ArrowButtonView arrowButton = null!;
    CarouselIndicator indicator = null!;

    bool isInteractable;

    /// <summary>-1 for the page before, 1 for the next.</summary>
    public Observable<int> OnClickArrow => arrowButton.OnClick;

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        arrowButton.Initialize();
        UpdateCommonInteractable(false);
        OpenedCallBack = () => StartRoutine(Unlock);
    }

    /// <summary>Opening unlocks every popup. But this one may open under a finger that has meant the screen behind it.</summary>
    async Task Unlock(CancellationToken stop)
    {
        UpdateCommonInteractable(isInteractable);
        block?.UpdateInteractable(false);
        await Clock.DelayReal(TimeSpan.FromSeconds(SecondsToNotice), stop);
        block?.UpdateInteractable(isInteractable);
    }

    /// <summary>Locks or unlocks the ways to close the popup.</summary>
    public void UpdateCommonInteractable(bool value)
    {
        isInteractable = value;
        block?.UpdateInteractable(value);
        foreach (ButtonWrapper button in btns)
            button.UpdateInteractable(value);
    }

    /// <summary>Shows a page of so many; the task ends when its picture is there.</summary>
    public Task UpdatePage(string path, int index, int count)
    {
        indicator.CreateIndicator(count, isNotDefaltSizeOver: false);
        indicator.SetIndicator(index);
        arrowButton.UpdateActiveLeft(index > 0);
        arrowButton.UpdateActiveRight(index < count - 1);
        return sprite.UpdateRender(path);
    }
}
