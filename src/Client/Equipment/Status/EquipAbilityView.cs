namespace VEM.Equipment;

/// <summary>Describes the ability of a piece of equipment. A long text scrolls; without a text the view is hidden.</summary>
[FromTemplate]
public sealed class EquipAbilityView : Component
{
    VEMTextLabel abilityText = null!;
    ScrollArea scroll = null!;

    public void Show(string text)
    {
        Object.SetActive(text.Length > 0);
        abilityText.SetText(text);
        // Make the content at least as high as the view: otherwise the label would shrink its text to fit.
        float height = Math.Max(scroll.Place.Size.Y, abilityText.GetPreferredHeight());
        scroll.Content.Place.SizeDelta = scroll.Content.Place.SizeDelta with { Y = height };
        scroll.StopMovement();
        scroll.VerticalPosition = 1;
    }
}
