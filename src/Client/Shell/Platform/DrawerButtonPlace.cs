namespace VEM.Platform;

/// <summary>
/// The position of the platform's menu button on a screen without a header. If a screen has neither a header nor this component, the button
/// is hidden.
/// </summary>
public sealed class DrawerButtonPlace : Component
{
    protected override void OnEnable() => NavigationDrawer.Existing?.StandAside(this);
}
