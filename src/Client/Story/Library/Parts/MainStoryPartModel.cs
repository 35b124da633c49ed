namespace VEM.Story;

public sealed class MainStoryPartModel : IModel
{
    public MainStoryPartButtonModel[] Buttons { get; private set; } = [];

    /// <summary>The rows, one for each part of the main story. A side story without its part isn't shown.</summary>
    public IEnumerable<MainStoryPartListItemModel> Rows =>
        Buttons
            .Where(button => button.Number < StoryRootModel.SideStoryId)
            .Select((main, row) => new MainStoryPartListItemModel(row, main, SideOf(main)));

    public void InjectData(MainStoryPartEntity[] parts) => Buttons = [.. parts.Select(part => new MainStoryPartButtonModel(part))];

    MainStoryPartButtonModel? SideOf(MainStoryPartButtonModel main) =>
        Array.Find(Buttons, button => button.IsSide && button.PartNumber == main.Number);
}
