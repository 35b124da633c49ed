/*
 * Plays the popup that lists newly unlocked contents, each with a button that leads there. Model
 * builds numbered entries, so that a row's text, the chosen index and the move type can be checked
 * against each other. After a tap or a close, the test reads the answer from the popup and the
 * choice from the model.
 */
namespace VEM.Tests;

public sealed class PopupLockReleaseTests : PopupTestBase
{
    static PopupLockReleaseModel Model(int count)
    {
        var model = new PopupLockReleaseModel(PopupLayer.First, PopupButtons.CrossAndClose, true);
        model.InjectData(Enumerable.Range(0, count).Select(Entry).ToArray());
        return model;
    }

    /// <summary>
    /// The index goes into both the name and the move type: entry 19 is called 第19章 and has move
    /// type 119.
    /// </summary>
    static ILockReleaseModel Entry(int index)
    {
        var entry = new LockReleaseModel();
        entry.InjectData(index, new ContentsUnlockListEntity { name = $"第{index}章", move_type = 100 + index });
        return entry;
    }

    /// <summary>While the list scrolls, its rows are reused for other entries. A row's button must then lead to the new entry.</summary>
    [Theory]
    [InlineData(3, 0, 1)]
    [InlineData(20, 0, 0)]
    [InlineData(20, -1, 19)]
    public void The_go_button_leads_to_the_entry_that_its_row_shows(int count, int scroll, int chosen)
    {
        PopupLockReleaseModel model = Model(count);
        Opened popup = Open<PopupLockReleasePresenter>(model);
        ScrollArea list = On(PopupLayer.First).GetInChildren<ScrollArea>()!;
        // Position 0 is the end of the list, where entry 19 of 20 is shown. The run that follows
        // gives the rows time to take their new entries.
        if (scroll != 0)
            list.VerticalPosition = 0;
        Host.Run(0.1);
        LockReleaseListItemView row = On(PopupLayer.First)
            .GetAllInChildren<LockReleaseListItemView>()
            .First(each => each.Object.IsActive && each.Object.GetInChildren<Label>()!.Text == $"第{chosen}章");
        Host.Tap(row.Object.GetInChildren<ButtonWrapper>()!.Object);
        Host.Run(0.5);
        Assert.Equal(
            (0, chosen, 100 + chosen),
            (popup.Button, model.GetSelectedLockReleaseIndex(), model.GetSelectedLockReleaseModel()!.MoveType)
        );
    }

    [Fact]
    public void Closing_chooses_nothing()
    {
        PopupLockReleaseModel model = Model(3);
        Opened popup = Open<PopupLockReleasePresenter>(model);
        PressText("閉じる");
        // Button 1 with index -1 marks a close without a choice, and the selected model is then
        // null.
        Assert.Equal((1, -1), (popup.Button, model.GetSelectedLockReleaseIndex()));
        Assert.Null(model.GetSelectedLockReleaseModel());
    }
}
