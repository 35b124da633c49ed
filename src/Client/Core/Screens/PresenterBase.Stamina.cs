namespace VEM.SceneManagement;

// Refilling stamina, from any screen.
public abstract partial class PresenterBase
{
    /// <summary>Lets the player refill stamina. Empty <see cref="disposer"/> first.</summary>
    protected Task PopupStaminaView(Component view) => TestMessage(view);
}
