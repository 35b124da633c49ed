/*
 * Tests what a family of event stages changes on the sortie screen: its own panel, challenges that
 * are counted and refilled, members who may not fight, and practice battles. A TestEvent describes
 * the event, and its Adjust alters the team list that the screen is given. Open adds the panel and
 * goes to stage 2 of chapter 2 with it, and the tests then read the messages and the state of the
 * start button.
 */
namespace VEM.Tests;

public sealed class QuestFamilyTests : SortieSceneTestBase
{
    const string Used = "出撃済みのメンバーが含まれています";
    const string Prohibited = "編成できないメンバーが含まれています";

    void Open(TestEvent played)
    {
        // The panel must be among the files before the screen opens.
        play.Add(new Dictionary<string, string> { [TestFamily.PanelPath] = TestFamily.Panel });
        play.GoTo(Presenter.Quest, played.Way(WayTo(StageId(2, 2))));
    }

    [Fact]
    public void A_family_pays_by_count_and_answers_its_own_button()
    {
        Open(new TestEvent { ChallengesLeft = 0 });
        play.WaitFor($"{Detail.stage_name}のパネル");
        // No challenge is left, so the start stays closed until the refill is confirmed.
        Assert.False(CanPress("Start"));
        play.Tap("Refill");
        play.WaitFor("回数を回復しますか？");
        play.Tap(TextManager.GetText(TextType.YES));
        Assert.True(CanPress("Start"));
    }

    /// <summary>
    /// The first team has a used sister in both cases. Once a member is prohibited too, that
    /// message is shown instead of the other.
    /// </summary>
    [Theory]
    [InlineData(false, Used, Prohibited)]
    [InlineData(true, Prohibited, Used)]
    public void Who_may_not_fight_keeps_the_team_at_home_whatever_the_stamina_does(bool isProhibited, string shown, string hidden)
    {
        Open(
            new TestEvent
            {
                Adjust = list =>
                    (list.team_list[0].sister_unit_list[0].is_used, list.team_list[0].unit_list[1].is_prohibited) = (
                        1,
                        isProhibited ? 1 : 0
                    ),
            }
        );
        // More stamina than before makes the screen check again, which must not open the start
        // while a member may not fight.
        HeaderController.GetModel().SetStaminaCount(Stamina + 1);
        Assert.Equal((true, false, false), (play.Sees(shown), play.Sees(hidden), CanPress("Start")));
        // The second team wasn't altered, so it may start.
        play.Tap("Right");
        Assert.Equal((false, true), (play.Sees(shown), CanPress("Start")));
    }

    [Fact]
    public void A_borrowed_sister_stays_at_home_when_the_rentals_are_used_up()
    {
        Open(
            new TestEvent { Adjust = list => (list.remain_sister_rental_count, list.team_list[0].sister_unit_list[0].is_rental) = (0, 1) }
        );
        // The button can be pressed here, but it leads to a message instead of the battle.
        play.Tap("Start");
        play.WaitFor("シスターのレンタル回数が0回のため出撃できません\nシスターをタップして、はずすか入れ替えてください");
        Assert.Equal(Presenter.Quest, play.Screen);
    }

    [Fact]
    public void A_battle_for_practice_leads_back_to_the_sortie_screen()
    {
        Open(new TestEvent());
        play.Tap("MockBattle");
        play.Tap(TextManager.GetText(TextType.YES));
        // Battle waits for the battle's screen before its model is read.
        Assert.Equal((true, QuestSubPresenterType.TeamTop), (Battle.IsMockBattle, Battle.SubPresenterType));
    }

    [Fact]
    public void Nothing_of_a_family_is_left_for_the_next()
    {
        Open(new TestEvent());
        play.Tap("02");
        play.Back();
        // Goes on to an ordinary stage, where the family's buttons must be gone and the drop
        // rewards shown.
        play.Tap("Main");
        play.Tap("ステージ 2");
        play.WaitFor("チーム1");
        Assert.Equal((false, false, true), (play.Sees("Refill"), play.Sees("MockBattle"), play.Sees("ドロップ報酬")));
    }
}
