namespace VEM.Character;

/// <summary>
/// The base of all detail screens of characters and sisters. It handles the enlarged portrait, and the arrows that lead to the next and the
/// previous one.
/// </summary>
public abstract class DetailPresenter<TModel, TView>(TModel model, TView view) : PresenterBase<TModel, TView>(model, view)
    where TModel : IModel
    where TView : DetailView
{
    /// <summary>The ids that the player can reach with the arrows.</summary>
    protected abstract IReadOnlyList<int> Neighbours { get; }
    protected abstract int ShownId { get; }
    protected abstract bool HasFooter { get; }

    /// <summary>Shows the character or sister with this id.</summary>
    protected abstract Task TurnTo(int id);

    protected override void SubscribeTriggers()
    {
        view.SetArrowActive(Neighbours.Count > 1);
        On(view.OnClickArrow, dir => TurnTo(CharaDetailUtility.GetNextUnitId(ShownId, Neighbours, dir)), Se.Select);
        On(view.OnClickMaximize, Maximize, Se.Select);
    }

    protected override Task Open()
    {
        view.SetNameRootLow(!HasFooter);
        return OpenScene(isCharaWait: true, isFooter: HasFooter);
    }

    protected async Task<TPage> ShowPage<TPage>(string path)
        where TPage : Component => view.ShowPage<TPage>(path, await LoadPage(path));

    protected async Task<Template> LoadPage(string path) =>
        await Load<Template>(path) ?? throw new InvalidOperationException($"{path} could not be loaded.");

    async Task Maximize()
    {
        await Task.WhenAll(view.Maximize(), HeaderController.Hide(), FooterController.Hide());
        await view.OnClickMaximizeClose.Merge(OnClickBackKey).FirstAsync(Gone);
        PlaySe(Se.Select);
        await Task.WhenAll(view.UnMaximize(), OpenScene(isFooter: HasFooter));
    }
}
