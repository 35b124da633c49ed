namespace VEM.SceneManagement;

public abstract partial class PresenterBase
{
    /// <summary>Lets the player refill stamina. Completes when the last of its popups has closed.</summary>
    protected Task PopupStaminaView(int itemId = 0) => PopupStaminaView(() => GoToStoneShop(isSimple: true), itemId);
}
