namespace VEM.PictureBook;

/// <summary>Characters, equipment or stills: lists behind tabs, each with its count.</summary>
public abstract class CollectionModel : IModel
{
    public IReadOnlyList<CollectionTab> Tabs { get; protected set; } = [];

    /// <summary>The place of the tab that is shown.</summary>
    public int Select { get; set; }

    public CollectionTab Shown => Tabs[Select];

    public abstract void InjectData(PictureBookRootModel root);
}
