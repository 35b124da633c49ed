namespace VEM.Tests;

public sealed class DisplaySettingTests : PopupTestBase
{
    [Theory]
    [InlineData("古い順", 1, false)]
    [InlineData("未読", 0, true)]
    public void A_choice_that_is_seen_counts_also_when_the_popup_is_still_opening(string touched, int sort, bool isFiltered)
    {
        var choices = new DisplayChoices([new(0, "新しい順"), new(1, "古い順")], [new(0, "状態", new FilterChoice(0, "未読"))]);
        var model = new PopupDisplaySettingModel(choices, new(0, OrderType.Decsending, new FilterFlags(1)), PopupLayer.First);
        if (isFiltered)
            model.TabModel.SetSelectedTabValue((int)DisplaySettingTabUpdateType.Filter);
        Task opening = PopupController.Show<PopupDisplaySettingPresenter>(model);
        Label? label = null;
        Host.RunUntil(() =>
            (label = On(PopupLayer.First).GetAllInChildren<Label>().FirstOrDefault(each => each.Object.IsActive && each.Text == touched))
                is not null
        );
        // Tap while the window is still moving in.
        Host.Run(0.08);
        Host.Loop.Input.Report(0, TouchPhase.Down, label!.Place.ToWorld(label.Place.Rect.Center));
        Host.Step();
        Host.Loop.Input.Report(0, TouchPhase.Up, label.Place.ToWorld(label.Place.Rect.Center));
        Host.Step();
        Assert.False(opening.IsCompleted);
        Host.Await(opening);

        Assert.Equal((sort, isFiltered), (model.Settings.SortType, model.Settings.Filter.IsOn));
    }
}
