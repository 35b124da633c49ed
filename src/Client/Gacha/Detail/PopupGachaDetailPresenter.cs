namespace VEM.Gacha;

/// <summary>Explains one gacha.</summary>
public sealed class PopupGachaDetailPresenter()
    : PopupPresenterBase<PopupGachaDetailModel, PopupGachaDetailView>("Assets/Prefabs/Popup/Gacha/PopupGachaDetail.prefab")
{
    protected override async Task Setup(PopupGachaDetailModel model, PopupGachaDetailView view)
    {
        await view.UpdateView(model);
        await view.Fill(model);
        On<int>(view.OnClickTab, model.PopTab.SetSelectedTabValue, Se.Select);
        Bind(model.PopTab.SelectedTab.Skip(1), _ => view.ShowTab(model.PopTab));
    }
}
