namespace VEM.Popup;

/// <summary>Rewards under a title and a text, and over notes. Features derive from it for their own answers and wording.</summary>
public class PopupRewardListModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide), IReceipt
{
    protected const string PieceNote = "※すでに仲間のキャラは、ピースに変換されました。";

    /// <summary>A popup above everything that is open, which any button closes.</summary>
    public PopupRewardListModel()
        : this(PopupController.TopLayer, PopupButtons.CrossAndClose, autoHide: true) { }

    public ListModel ListModel { get; } = new(CustomeEventType.Click);
    public IEnumerable<RewardDetail> Received => ListModel.ListItems.Cast<PopupRewardListItemModel>().Select(row => row.Reward);

    /// <summary>Empty keeps the template's title; the same holds for the text.</summary>
    public string TitleText { get; private set; } = "";
    public string BodyText { get; private set; } = "";

    /// <summary>At most three lines.</summary>
    public virtual IEnumerable<string> Notes() => [];

    public void SetText(string title, string body) => (TitleText, BodyText) = (title, body);

    /// <param name="rewards">Whatever <see cref="RewardDetail.Of"/> reads.</param>
    public void SetListItem(IEnumerable<object> rewards) => SetRows(rewards.Select(RewardDetail.Of));

    /// <summary>The same thing, received several times, is one row.</summary>
    /// <param name="remark">A line below each name.</param>
    protected void SetRows(IEnumerable<RewardDetail> rewards, string remark = "") =>
        ListModel.SetListItems([
            .. rewards
                .GroupBy(reward => reward with { Count = 0, HaveCount = 0 })
                .Select(
                    (same, position) =>
                        new PopupRewardListItemModel(same.Last() with { Count = same.Sum(each => each.Count) }, position, remark)
                ),
        ]);

    public override void Dispose()
    {
        ListModel.Dispose();
        base.Dispose();
        GC.SuppressFinalize(this);
    }
}
