namespace VEM.Popup;

public sealed class PopupRewardListView : PopupViewBase
{
    const int TilesInLine = 5;
    static readonly TimeSpan firstArrival = TimeSpan.FromSeconds(0.15);
    static readonly TimeSpan betweenArrivals = TimeSpan.FromSeconds(0.05);

    [FromTemplate]
    ListView list = null!;

    [FromTemplate]
    VEMTextLabel titleText = null!;

    [FromTemplate]
    VEMTextLabel bodyText = null!;

    /// <summary>The lowest first.</summary>
    [FromTemplate]
    VEMTextLabel[] notes = [];

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        var rewards = (PopupRewardListModel)model;
        titleText.SetOwnText(rewards.TitleText);
        bodyText.SetOwnText(rewards.BodyText);
        ShowNotes([.. rewards.Notes().Reverse()]);
        SpreadTiles(rewards.ListModel.ListItems.Count);
        list.Initialize(rewards.ListModel);
        FitWindow(list);
        foreach (var (place, row) in list.GetItemViews().Take(rewards.ListModel.ListItems.Count).Index())
            ((PopupRewardListItemView)row).Arrive(firstArrival + betweenArrivals * place);
    }

    /// <summary>Up to two lines are of about the same length, and stand in the middle.</summary>
    void SpreadTiles(int count)
    {
        list.Column = Math.Clamp(count <= TilesInLine ? count : (count + 1) / 2, 1, TilesInLine);
        list.LeftPadding = (TilesInLine - list.Column) * (list.Place.Size.X + list.Space.X) / TilesInLine / 2;
    }

    /// <summary>They take their room from the foot of the list.</summary>
    void ShowNotes(string[] lines)
    {
        for (int i = 0; i < notes.Length; i++)
            notes[i].SetTextOrHide(lines.ElementAtOrDefault(i));
        float room = lines.Length * notes[0].Place.Size.Y;
        list.Place.SizeDelta -= new Vector2(0, room);
        list.Place.LocalPosition += new Vector3(0, room * (1 - list.Place.Pivot.Y), 0);
    }

    public override void Dispose()
    {
        base.Dispose();
        list.Dispose();
    }
}
