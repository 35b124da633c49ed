namespace VEM.Rewards;

/// <summary>The rows of a <see cref="PopupStageListView"/>, which report taps.</summary>
public sealed class PopupStageDetailListModel : ListModel
{
    public PopupStageDetailListModel(IEnumerable<PopupQuestDetailListItemModel> rows)
        : base(CustomeEventType.Click) => SetListItems([.. rows]);
}
