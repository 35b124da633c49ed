namespace VEM.Character;

/// <summary>The controls of the enlarged portrait: the player can drag and zoom it, and hide the buttons.</summary>
[FromTemplate]
public sealed class PortraitZoomView : Component
{
    MaximizeCharaView maximizeView = null!;

    /// <summary>All buttons except the one that shows them again.</summary>
    SceneObject controls = null!;

    ButtonWrapper zoomResetBtn = null!;
    ButtonWrapper UiHiddenBtn = null!;
    ButtonWrapper UiRedisplayBtn = null!;

    protected override void Start()
    {
        End();
        maximizeView.PinchEvent.Skip(1).Subscribe(maximizeView.SetCharaRoot_Scale);
        maximizeView.DragEvent.Skip(1).Subscribe(step => maximizeView.SetCharaRoot_position(step.X, step.Y));
        Tie(zoomResetBtn, maximizeView.ResetZoom);
        Tie(UiHiddenBtn, () => UpdateMaximizeUiDisplay(isShown: false));
        Tie(UiRedisplayBtn, () => UpdateMaximizeUiDisplay(isShown: true));

        static void Tie(ButtonWrapper button, Action act) =>
            button.OnClick.Subscribe(_ =>
            {
                GameUtility.PlaySe(Se.Select);
                act();
            });
    }

    /// <summary>
    /// Turns the controls on. Call it when the enlarged portrait has reached its position, because the reset button returns the portrait to
    /// this position.
    /// </summary>
    public void Begin()
    {
        maximizeView.Clear();
        maximizeView.StartZoom();
        maximizeView.Enabled = true;
        UpdateMaximizeUiDisplay(isShown: true);
    }

    public void End() => maximizeView.Enabled = false;

    void UpdateMaximizeUiDisplay(bool isShown)
    {
        controls.SetActive(isShown);
        UiRedisplayBtn.Object.SetActive(!isShown);
    }
}
