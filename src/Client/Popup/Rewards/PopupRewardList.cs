namespace VEM.Popup;

/// <summary>The model of a popup that shows rewards, with a title, a text and notes. Subclasses have other buttons or texts.</summary>
public class PopupRewardListModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide), IReceipt
{
    protected const string PieceNote = "※すでに仲間のキャラは、ピースに変換されました。";

    /// <summary>Creates a popup that is above everything that is open, and that any button closes.</summary>
    public PopupRewardListModel()
        : this(PopupController.TopLayer, PopupButtons.CrossAndClose, autoHide: true) { }

    public ListModel ListModel { get; } = new(CustomeEventType.Click);
    public IEnumerable<RewardDetail> Received => ListModel.ListItems.Cast<PopupRewardListItemModel>().Select(row => row.Reward);

    /// <summary>The title; if it is empty, that of the template stays. The same applies to <see cref="BodyText"/>.</summary>
    public string TitleText { get; private set; } = "";
    public string BodyText { get; private set; } = "";

    /// <summary>The time that it takes to read the popup. A text of several lines tells more than that something was received.</summary>
    public override double SecondsToRead => BodyText.Contains('\n') ? 2 : base.SecondsToRead;

    /// <summary>Returns the notes below the rewards, at most three lines.</summary>
    public virtual IEnumerable<string> Notes() => [];

    public void SetText(string title, string body) => (TitleText, BodyText) = (title, body);

    /// <param name="rewards">The rewards, in any form that <see cref="RewardDetail.Of"/> can read.</param>
    public void SetListItem(IEnumerable<object> rewards) => SetRows(rewards.Select(RewardDetail.Of));

    /// <summary>Sets the rows. If the same thing was received several times, it has one row with the total.</summary>
    /// <param name="remark">A line of text below each name.</param>
    protected void SetRows(IEnumerable<RewardDetail> rewards, string remark = "") =>
        ListModel.SetListItems([
            .. rewards
                .GroupBy(reward => reward with { Count = 0, HaveCount = 0 })
                .Select(
                    (same, position) =>
                        new PopupRewardListItemModel(same.Last() with { Count = same.Sum(each => each.Count) }, position, remark)
                ),
        ]);
}

[FromTemplate]
public sealed class PopupRewardListView : PopupViewBase
{
    const int TilesInLine = 5;
    const float TileWidth = 172;

    /// <summary>The height of the line below each name.</summary>
    const float RemarkHeight = 24;
    const float NotesMargin = 16;

    static readonly TimeSpan firstArrival = TimeSpan.FromSeconds(0.15);
    static readonly TimeSpan betweenArrivals = TimeSpan.FromSeconds(0.05);

    ListView list = null!;
    VEMTextLabel titleText = null!;
    VEMTextLabel bodyText = null!;

    /// <summary>The labels of the notes, from bottom to top.</summary>
    VEMTextLabel[] notes = [];

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        var rewards = (PopupRewardListModel)model;
        titleText.SetOwnText(rewards.TitleText);
        bodyText.SetOwnText(rewards.BodyText);
        ShowNotes([.. rewards.Notes().Reverse()]);
        SpreadTiles(rewards.ListModel.ListItems.Count);
        if (rewards.ListModel.ListItems.All(row => ((PopupRewardListItemModel)row).Remark.Length == 0))
            (list.Space, list.BottomPadding) = (list.Space with { Y = list.Space.Y - RemarkHeight }, -RemarkHeight);
        list.Initialize(rewards.ListModel);
        FitWindow(list);
        foreach (var (place, row) in list.GetItemViews().Take(rewards.ListModel.ListItems.Count).Index())
            ((PopupRewardListItemView)row).Arrive(firstArrival + betweenArrivals * place);
    }

    /// <summary>Centres the tiles. If they need two lines, both get about the same number.</summary>
    void SpreadTiles(int count)
    {
        list.Column = Math.Clamp(count <= TilesInLine ? count : (count + 1) / 2, 1, TilesInLine);
        float line = list.Column * (TileWidth + list.Space.X) - list.Space.X;
        list.LeftPadding = (list.Place.Size.X - line) / 2;
    }

    /// <summary>Shows the notes below the list. The list becomes shorter by their height and a margin.</summary>
    void ShowNotes(string[] lines)
    {
        for (int i = 0; i < notes.Length; i++)
            notes[i].SetTextOrHide(lines.ElementAtOrDefault(i));
        float room = lines.Length == 0 ? 0 : lines.Length * notes[0].Place.Size.Y + NotesMargin;
        list.Place.SizeDelta -= new Vector2(0, room);
        list.Place.LocalPosition += new Vector3(0, room * (1 - list.Place.Pivot.Y), 0);
    }
}

public class PopupRewardListPresenter(string layout) : PopupPresenterBase<PopupRewardListModel, PopupRewardListView>(layout)
{
    public PopupRewardListPresenter()
        : this("Assets/Prefabs/Popup/Common/Reward/PopupRewardListView.prefab") { }
}
