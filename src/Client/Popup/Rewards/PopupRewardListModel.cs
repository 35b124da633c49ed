namespace VEM.Popup;

public interface IPopupRewardListModel : IPopupModel
{
    string[] SeNames { get; }
}

/// <summary>Rewards under a title and a text.</summary>
public sealed class PopupRewardListModel(PopupLayer layer, int[] ids, string[] seNames, bool autoHide)
    : PopupModel(layer, ids, seNames, autoHide),
        IPopupRewardListModel
{
    public ListModel ListModel { get; } = new(CustomeEventType.Click);

    /// <summary>Empty keeps the template's title; the same holds for the text.</summary>
    public string TitleText { get; private set; } = "";
    public string BodyText { get; private set; } = "";

    public void SetText(string title, string body) => (TitleText, BodyText) = (title, body);

    public void SetListItem(RewardItemEntity[] rewards) => ListModel.SetListItems([.. rewards.Select(Row)]);

    static IListItemModel Row(RewardItemEntity reward, int position)
    {
        var row = new PopupRewardListItemModel();
        row.InjectData(reward);
        row.SetIdValue(position);
        return row;
    }

    public override void Dispose()
    {
        ListModel.Dispose();
        base.Dispose();
    }
}
