namespace VEM.Home;

// Help, support and information.
public sealed partial class HomePresenter
{
    /// <param name="onClose">Runs when the page has closed; without it the screen then answers again.</param>
    Task OpenInfomation(Component view, Action? onClose) => TestMessage(view, onClose);
}
