namespace VEM.Character;

/// <summary>The controls of a portrait that is shown large: it is dragged and zoomed, and the buttons can be put away.</summary>
[FromTemplate]
public sealed class PortraitZoomView : Component
{
    MaximizeCharaView maximizeView = null!;

    /// <summary>All buttons but the one that brings them back.</summary>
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

    /// <summary>When the portrait has come to the place to which a reset leads.</summary>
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
