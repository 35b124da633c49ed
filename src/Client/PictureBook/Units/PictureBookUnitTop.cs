namespace VEM.PictureBook;

/// <summary>The characters, with a tab for each camp. A camp that is missing in the server's data is empty.</summary>
public sealed class PictureBookUnitTopModel : CollectionModel
{
    /// <summary>The names of the camps, by <see cref="eTabType"/>.</summary>
    static readonly string[] campNames = ["人間", "神族", "魔族"];

    public override void InjectData(PictureBookRootModel root)
    {
        Tabs = [.. campNames.Select(Tab)];
        Select = (int)root.TabType;

        CollectionTab Tab(string name, int tab)
        {
            PictureBookUnitListEntity camp = root.PictureBookList.UnitDataList.FirstOrDefault(group => group.camp == tab + 1) ?? new();
            var rows = ListModel.OfClickable(camp.unit_list.Select(unit => new PictureBookUnitListItemModel(unit)));
            return new CollectionTab(
                name,
                tab,
                camp.unit_count,
                camp.max_unit_count,
                rows,
                camp.unit_list.Any(unit => unit.notice_flg.IsSet())
            );
        }
    }
}

/// <summary>The list of all characters, including those who haven't joined the player yet. A tap opens a character's profile.</summary>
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
