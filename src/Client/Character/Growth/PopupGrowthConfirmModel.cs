namespace VEM.Character;

/// <summary>The question before a level limit is released or a limit is broken.</summary>
public sealed class PopupGrowthConfirmModel(string title, string body, IReadOnlyList<ItemModel> needItems) : PopupQuestionModel
{
    public string Title => title;
    public string Body => body;
    public IReadOnlyList<ItemModel> NeedItems => needItems;
}
