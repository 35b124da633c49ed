namespace VEM.Popup;

[FromTemplate]
public sealed class PopupSubTutorialView : PopupViewBase
{
    /// <summary>The time after which a tap beside the window is no longer meant for the screen behind.</summary>
    const double SecondsToStop = 1.5;

    SpriteView sprite = null!;
    ArrowButtonView arrowButton = null!;
    CarouselIndicator indicator = null!;

    bool isInteractable;

    /// <summary>The clicks on the arrows: -1 for the previous page, 1 for the next one.</summary>
    public Observable<int> OnClickArrow => arrowButton.OnClick;

    protected override bool IsOnlyToRead => true;

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        UpdateCommonInteractable(false);
        OpenedCallBack = () => StartRoutine(Unlock);
    }

    /// <summary>
    /// Lets the player close the popup after it has opened. Taps beside the window close it only later, because they may have been meant for
    /// the screen behind.
    /// </summary>
    async Task Unlock(CancellationToken stop)
    {
        UpdateCommonInteractable(isInteractable);
        block?.UpdateInteractable(false);
        await Clock.DelayReal(TimeSpan.FromSeconds(SecondsToStop), stop);
        block?.UpdateInteractable(isInteractable);
    }

    /// <summary>Locks or unlocks everything that closes the popup.</summary>
    public void UpdateCommonInteractable(bool value)
    {
        isInteractable = value;
        block?.UpdateInteractable(value);
        foreach (ButtonWrapper button in btns)
            button.UpdateInteractable(value);
    }

    /// <summary>Shows one of the pages. The task ends when its picture is visible.</summary>
    public Task UpdatePage(string path, int index, int count)
    {
        indicator.CreateIndicator(count, isNotDefaltSizeOver: false);
        indicator.SetIndicator(index);
        arrowButton.UpdateActiveLeft(index > 0);
        arrowButton.UpdateActiveRight(index < count - 1);
        return sprite.UpdateRender(path);
    }
}
