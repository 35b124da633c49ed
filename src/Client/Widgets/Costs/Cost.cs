namespace VEM.Widgets;

/// <summary>A row that shows the amount of an item before and after an exchange.</summary>
[FromTemplate]
public sealed class Cost : Component
{
    SpriteView costItemIconView = null!;
    VEMTextLabel costNameValueText = null!;
    VEMTextLabel costBeforeValueText = null!;
    VEMTextLabel costAfterValueText = null!;

    public SKColor ValueColorSub { get; set; }

    public SKColor ValueColorAdd { get; set; }

    public void Show(Balance balance)
    {
        ShowItem(balance.Cost.GetThumbPath(), balance.Cost.GetItemNameValue());
        ShowChange(balance.Before, balance.After);
    }

    public void ShowItem(string? iconPath, string name)
    {
        costItemIconView.UpdateRender(iconPath).Forget();
        costNameValueText.SetText(name);
    }

    /// <summary>Shows only the amounts, if the template already sets the name and the picture.</summary>
    /// <param name="suffix">The text after both amounts, such as a unit.</param>
    public void ShowChange(int before, int after, string suffix = "")
    {
        costBeforeValueText.SetText($"{before}{suffix}");
        costAfterValueText.SetText($"{after}{suffix}");
        costAfterValueText.SetColor(
            after < before ? ValueColorSub
            : after > before ? ValueColorAdd
            : costBeforeValueText.GetColor()
        );
    }
}
