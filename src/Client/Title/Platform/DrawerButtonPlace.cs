namespace VEM.Title;

/// <summary>Where the platform's button stands on a screen that has no header and needs the button's usual place itself.</summary>
public sealed class DrawerButtonPlace : Component
{
    protected override void OnEnable() => NavigationDrawer.Existing?.StandAside(this);
}
