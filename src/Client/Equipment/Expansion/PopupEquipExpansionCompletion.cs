namespace VEM.Equipment;

/// <summary>Tells how much room there is now.</summary>
public sealed class PopupEquipExpansionCompletionPresenter()
    : PopupPresenterBase<PopupEquipExpansionCompletionModel, PopupEquipExpansionCompletionView>(
        "Assets/Prefabs/Popup/Equip/PopupEquipExpansionCompletion.prefab"
    )
{
    protected override Task Setup(PopupEquipExpansionCompletionModel model, PopupEquipExpansionCompletionView view)
    {
        view.Show(model);
        PlaySe(Se.Received);
        return Task.CompletedTask;
    }
}
