namespace VEM.Story;

public sealed class MainStoryPartListItemModel(int id, MainStoryPartButtonModel main, MainStoryPartButtonModel? side)
    : PlainListItemModel(id)
{
    public MainStoryPartButtonModel MainBtn => main;
    public MainStoryPartButtonModel? SideBtn => side;
}
