namespace VEM.Title;

/// <summary>Where the platform's button stands on a screen that has no header; without one it leaves with the header.</summary>
public sealed class DrawerButtonPlace : Component
{
    protected override void OnEnable() => NavigationDrawer.Existing?.StandAside(this);
}
