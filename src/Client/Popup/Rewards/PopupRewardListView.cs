/*
 * Fills the reward popup from its model: texts and notes first, then the list, whose rows arrive
 * one after another. ShowNotes must run before FitWindow, because the notes change the size of the
 * list that the window is fitted to.
 */
namespace VEM.Popup;

public sealed class PopupRewardListView : PopupViewBase
{
    static readonly TimeSpan firstArrival = TimeSpan.FromSeconds(0.15);
    static readonly TimeSpan betweenArrivals = TimeSpan.FromSeconds(0.09);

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
        list.Initialize(rewards.ListModel);
        FitWindow(list);
        // The row at place 2 gets 0.15 + 2 * 0.09 = 0.33 seconds. Take leaves out item views
        // beyond the number of rewards.
        foreach (var (place, row) in list.GetItemViews().Take(rewards.ListModel.ListItems.Count).Index())
            ((PopupRewardListItemView)row).Arrive(firstArrival + betweenArrivals * place);
    }

    /// <summary>They take their room from the foot of the list.</summary>
    void ShowNotes(string[] lines)
    {
        for (int i = 0; i < notes.Length; i++)
            notes[i].SetTextOrHide(lines.ElementAtOrDefault(i));
        float room = lines.Length * notes[0].Place.Size.Y;
        list.Place.SizeDelta -= new Vector2(0, room);
        // Shrinking moves the top edge down by this share of the room. With a pivot of 0.5 and a
        // room of 40, moving up by 20 keeps the top where it was.
        list.Place.LocalPosition += new Vector3(0, room * (1 - list.Place.Pivot.Y), 0);
    }

    public override void Dispose()
    {
        base.Dispose();
        list.Dispose();
    }
}
