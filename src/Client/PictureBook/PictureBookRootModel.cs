namespace VEM.PictureBook;

/// <summary>What the sub-screens of the picture book share.</summary>
public sealed class PictureBookRootModel : IModel, IDisposable
{
    public ReactiveProperty<PictureBookRootSubPresenterType> Type { get; } = new();

    /// <summary>Empty until the server has been asked.</summary>
    public PictureBookListModel PictureBookList { get; private set; } = new(new PictureBookListEntity());

    /// <summary>Whose profile is shown.</summary>
    public int SelectProfileUnitId { get; set; }

    /// <summary>The camp that the list of characters shows.</summary>
    public eTabType TabType { get; set; }

    public void InjectData(PictureBookListRepository answer) => PictureBookList = new PictureBookListModel(answer.result);

    public void OpenProfile(int unitId)
    {
        SelectProfileUnitId = unitId;
        Type.Value = PictureBookRootSubPresenterType.Profile;
    }

    public void Dispose() => Type.Dispose();
}
