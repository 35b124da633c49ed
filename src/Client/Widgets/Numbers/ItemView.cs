namespace VEM.Widgets;

/// <summary>Shows how many of an item the player holds.</summary>
[FromTemplate]
public class ItemView : Component
{
    VEMTextLabel own = null!;

    public void UpdateOwn(int own) => this.own.SetText($"{own}");
}
