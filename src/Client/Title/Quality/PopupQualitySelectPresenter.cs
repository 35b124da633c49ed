/*
 * Connects the radio buttons of the quality popup to its model.
 */
namespace VEM.Title;

/// <summary>Asks how fine the game's pictures shall be.</summary>
public sealed class PopupQualitySelectPresenter()
    : PopupPresenterBase<PopupQualitySelectModel, PopupQualitySelectView>("Prefab/Popup/Title/PopupQualitySelectView")
{
    protected override Task Setup(PopupQualitySelectModel quality, PopupQualitySelectView choice)
    {
        // A selection, such as 0 for low, reaches the model immediately, and UpdateSaveData stores
        // the latest.
        choice.OnSelectChange.Subscribe(quality.SetData);
        return choice.UpdateView(quality);
    }
}
