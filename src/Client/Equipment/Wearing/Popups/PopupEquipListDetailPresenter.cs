namespace VEM.Equipment;

/// <summary>Shows all that a character wears, whether she is the player's or lent.</summary>
public sealed class PopupEquipListDetailPresenter()
    : PopupPresenterBase<PopupEquipListDetailModel, PopupEquipListDetailView>(
        "Assets/Prefabs/Popup/Equip/Wearing/PopupEquipListDetail.prefab"
    )
{
    protected override Task Setup(PopupEquipListDetailModel model, PopupEquipListDetailView view)
    {
        view.UpdateView(model.UnitModel);
        return Task.CompletedTask;
    }
}
