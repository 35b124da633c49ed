namespace VEM.PictureBook;

/// <summary>The base of the collections of characters, equipment and stills. Each has tabs with a list and a count.</summary>
public abstract class CollectionModel : IModel
{
    public IReadOnlyList<CollectionTab> Tabs { get; protected set; } = [];

    /// <summary>The index of the selected tab.</summary>
    public int Select { get; set; }

    public CollectionTab Shown => Tabs[Select];

    public abstract void InjectData(PictureBookRootModel root);
}
