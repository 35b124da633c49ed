namespace VEM.Quest;

/// <summary>Lets the player choose how to refill stamina.</summary>
public sealed class PopupStaminaPresenter() : PopupRecoveryPresenter("Assets/Prefabs/Popup/Common/PopupDialogStaminaSelect.prefab");
