namespace VEM.Widgets;

/// <summary>How much the player holds of one thing.</summary>
[FromTemplate]
public class ItemView : Component
{
    VEMTextLabel own = null!;

    public void UpdateOwn(int own) => this.own.SetText($"{own}");
}
