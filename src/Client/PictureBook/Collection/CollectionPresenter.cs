namespace VEM.PictureBook;

/// <summary>
/// The base of the presenters for the collections of characters, equipment and stills. It changes the tabs, and returns to the main screen
/// of the picture book.
/// </summary>
public abstract class CollectionPresenter<TModel, TView>(TModel model, TView view, PictureBookRootModel root)
    : PresenterBase<TModel, TView>(model, view)
    where TModel : CollectionModel
    where TView : CollectionView
{
    protected PictureBookRootModel Book => root;
    protected abstract TextType Title { get; }
    protected virtual bool UsesHeaderElements => false;

    /// <summary>Called when a tab is shown, including the one with which the collection opens.</summary>
    protected abstract Task OnTabShown();

    protected override Task Setup()
    {
        subTutorialType = SubTutorialSceneType.PictureBook;
        ShowBars(Title, FooterBtnType.Home, hasResources: UsesHeaderElements);
        model.InjectData(root);
        return ShowTab(model.Select);
    }

    protected override void SubscribeTriggers() => On(view.OnClickTab, ShowTab, Se.Select);

    protected override Task AfterOpen() => ShowSubTutorial();

    protected override Task BackbuttonAction()
    {
        root.Type.Value = PictureBookRootSubPresenterType.Top;
        return Task.CompletedTask;
    }

    Task ShowTab(int tab)
    {
        model.Select = tab;
        view.UpdateTab(model);
        return OnTabShown();
    }
}
