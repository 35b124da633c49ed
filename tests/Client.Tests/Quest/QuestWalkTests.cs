namespace VEM.Tests;

public sealed class QuestWalkTests : QuestSceneTestBase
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
        // Wait: the animation of an opening lock may be running.
        play.Host.Run(2);
        // The stamina button is in the header. The list of members and the pages that it opens have no header, so leave them first.
        for (int pages = 0; pages < 3 && !play.Sees("staminaBtn"); pages++)
            play.Back();
        play.Tap("staminaBtn");
        play.WaitFor("スタミナ回復");
        play.Back();
    }
}
