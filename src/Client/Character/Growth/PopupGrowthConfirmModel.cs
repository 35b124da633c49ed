namespace VEM.Character;

/// <summary>The question before a step of growth that takes rare materials.</summary>
/// <param name="warning">What the player should know first.</param>
public sealed class PopupGrowthConfirmModel(string title, string body, IReadOnlyList<ItemModel> needItems, string warning = "")
    : PopupQuestionModel
{
    public string Title => title;
    public string Body => body;
    public string Warning => warning;
    public IReadOnlyList<ItemModel> NeedItems => needItems;
}
