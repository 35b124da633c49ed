namespace VEM.Quest;

/// <summary>The icons of a <see cref="PopupStageListView"/>; they report taps.</summary>
public sealed class PopupStageDetailListModel : ListModel
{
    public PopupStageDetailListModel(IEnumerable<PopupQuestDetailListItemModel> rows)
        : base(CustomeEventType.Click) => SetListItems([.. rows]);
}
