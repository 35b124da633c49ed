namespace VEM.Popup;

[FromTemplate]
public sealed class PopupSubTutorialView : PopupViewBase
{
    SpriteView sprite = null!;
    ArrowButtonView arrowButton = null!;
    CarouselIndicator indicator = null!;

    bool isInteractable;

    /// <summary>The clicks on the arrows: -1 for the previous page, 1 for the next one.</summary>
    public Observable<int> OnClickArrow => arrowButton.OnClick.Where(_ => CanTurn);

    protected override bool IsOnlyToRead => true;

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        UpdateCommonInteractable(false);
        // The opening motion has unlocked the area beside the window. Lock it again if there are pages that the player hasn't seen.
        OpenedCallBack = () => UpdateCommonInteractable(isInteractable);
    }

    /// <summary>Locks or unlocks the close button and the area beside the window.</summary>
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
        return TurnTo(sprite.UpdateRender(path, keepActive: true));
    }
}
