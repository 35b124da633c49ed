namespace VEM.Character;

/// <summary>The detail of one of the player's own, as a sub-screen of the roster, of the team menu or of the quest scene.</summary>
public abstract class OwnedDetailPresenter<TModel, TView>(TModel model, TView view, IDetailHost host)
    : DetailPresenter<TModel, TView>(model, view)
    where TModel : IModel
    where TView : DetailView
{
    protected readonly IDetailHost host = host;

    protected sealed override IReadOnlyList<int> Neighbours => host.SelectCharaUnitIds;
    protected sealed override int ShownId => host.UnitId.CurrentValue;
    protected sealed override bool HasFooter => true;
    protected virtual TextType Title => host.GetCharaDetailScreenNameType();

    /// <summary>Music, background and window, which are the same whoever is shown.</summary>
    protected async Task EnterRoom()
    {
        await PreparationMood.Enter();
        StopIfOver();
        view.ChengeWindowSize(CharaDetailWindowSize.M);
        view.Background.Hide();
    }

    protected void ShowHeader()
    {
        HeaderController.Refresh();
        HeaderController.InjectData(useBackBtn: true, Title, useHeaderElements: true, isHelpButton: true);
    }

    protected override Task AfterOpen() => ShowSubTutorial();

    protected override Task BackbuttonAction()
    {
        ShowLoading(isSimple: true).Forget();
        host.LeaveDetail();
        return Task.CompletedTask;
    }

    /// <summary>It leads back to the same one on the same tab.</summary>
    protected internal sealed override HistoryModel CreateHeaderHistoryModel() => DetailHistory.Of(this, host);
}
