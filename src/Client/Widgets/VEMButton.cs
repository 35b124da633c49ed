namespace VEM.Widgets;

/// <summary>
/// What all buttons have in common: it takes a click of one finger or the main mouse button, sounds, and looks pressed,
/// pointed at or locked. Screens use it through a <see cref="ButtonWrapper"/>.
/// </summary>
public class VEMButton : Component
{
    readonly Subject<VEMButton> enter = new();
    readonly Subject<VEMButton> exit = new();
    bool isInteractable = true;

    [FromTemplate(Optional = true)]
    VEMTextLabel? text;

    /// <summary>Lies over the button while it is locked, in place of the darker tint.</summary>
    [FromTemplate(Optional = true)]
    Graphic? GrayPanel;

    /// <summary>Numbers of the sounds; -1 is silent.</summary>
    public int ClickSe { get; set; } = -1;
    public int PointerEnterSe { get; set; } = -1;
    public int PointerExitSe { get; set; } = -1;

    /// <summary>The pointer came over the button, or left it, while it could be used.</summary>
    public Observable<VEMButton> OnEntered => enter;
    public Observable<VEMButton> OnExited => exit;

    public bool interactable
    {
        get => isInteractable;
        set
        {
            isInteractable = value;
            GrayPanel?.Object.SetActive(!value);
        }
    }

    public void SetText(TextType type) => text?.SetText(type);

    public void SetText(string value) => text?.SetText(value);

    public void SetTextColor(SKColor color) => text?.SetColor(color);

    public void SetMaterial(FontMaterial material) => text?.SetFontMaterial(material);

    /// <summary>Sets the tint that the button has while it can't be used.</summary>
    public void SetDisabledTextColor(SKColor color) { }

    /// <summary>A disabled button gets no touches at all.</summary>
    public void SetEnabled(bool value) => Enabled = value;

    public void PlaySE(int id) { }
}
