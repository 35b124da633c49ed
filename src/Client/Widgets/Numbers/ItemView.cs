namespace VEM.Widgets;

/// <summary>How much the player holds of one thing.</summary>
public class ItemView : Component
{
    [FromTemplate]
    VEMTextLabel own = null!;

    public void UpdateOwn(int own) => this.own.SetText($"{own}");
}
