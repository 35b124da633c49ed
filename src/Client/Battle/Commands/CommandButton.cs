namespace VEM.Battle;

/// <summary>The button of a command: attack, unison or charge. It glows while the pointer is over it.</summary>
[FromTemplate]
public sealed class CommandButton : Component
{
    public ButtonWrapper button = null!;
    CanvasGroup shade = null!;
    SceneObject glow = null!;
    SceneObject sealedImage = null!;

    public void Show(bool canUse, bool isSealed = false)
    {
        button.UpdateInteractable(canUse);
        shade.Tint = canUse ? SKColors.White : new SKColor(96, 96, 120);
        sealedImage.SetActive(isSealed);
        SetHighlight(false);
    }

    public void SetHighlight(bool isOn) => glow.SetActive(isOn);
}
