namespace VEM.PictureBook;

/// <summary>All characters, also those who have not joined yet. A tap opens her profile.</summary>
[SubScreen(PictureBookRootSubPresenterType.Unit, "Assets/Prefabs/View/PictureBook/PictureBookUnitTopView.prefab")]
public sealed class PictureBookUnitTopPresenter(PictureBookUnitTopModel model, CollectionView view, PictureBookRootModel root)
    : CollectionPresenter<PictureBookUnitTopModel, CollectionView>(model, view, root)
{
    protected override TextType Title => TextType.PICTUREBOOK_CHARA;

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.OnClickList, Book.OpenProfile, Se.Decide);
    }

    protected override Task OnTabShown()
    {
        Book.TabType = (eTabType)model.Select;
        return Task.CompletedTask;
    }
}
