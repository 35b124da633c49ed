namespace VEM.Tests;

public sealed class QuestWalkTests : QuestSceneTest
{
    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen()
    {
        ClearChapter(2);
        new Walk(play, Presenter.Quest).Take(taps: 1000, proof: AskForStamina);
    }

    [Fact]
    public void Nor_does_one_in_the_towers() =>
        new Walk(play, Presenter.Quest)
        {
            Elements = () => new QuestMainPresenterElementsModel { QuestType = QuestSubPresenterType.FinisGate },
        }.Take(taps: 400, proof: AskForStamina);

    [Theory]
    [InlineData(QuestEventType.StampedeEvent, 1400001)]
    [InlineData(QuestEventType.MiniCollection, 800002)]
    public void Nor_does_one_in_an_event(QuestEventType kind, int quest) =>
        new Walk(play, Presenter.Quest) { Elements = () => kind.WayInto(quest) }.Take(taps: 300, proof: AskForStamina);

    void AskForStamina()
    {
        // A lock may be breaking.
        play.Host.Run(2);
        // The list of members has no header, nor have the pages that it leads to.
        for (int pages = 0; pages < 3 && !play.Sees("staminaBtn"); pages++)
            play.Back();
        play.Tap("staminaBtn");
        play.WaitFor("スタミナ回復");
        play.Back();
    }
}
