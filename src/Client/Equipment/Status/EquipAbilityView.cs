namespace VEM.Equipment;

/// <summary>What a piece's ability does. A long text scrolls; without one the plate hides.</summary>
public sealed class EquipAbilityView : Component
{
    [FromTemplate]
    VEMTextLabel abilityText = null!;

    [FromTemplate]
    ScrollArea scroll = null!;

    public void Show(string text)
    {
        Object.SetActive(text.Length > 0);
        abilityText.SetText(text);
        // Never less than the view, or the label would shrink its text to fit.
        float height = Math.Max(scroll.Place.Size.Y, abilityText.GetPreferredHeight());
        scroll.Content.Place.SizeDelta = scroll.Content.Place.SizeDelta with { Y = height };
        scroll.StopMovement();
        scroll.VerticalPosition = 1;
    }
}
