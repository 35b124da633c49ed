/*
 * Drives the main screen of a mini collection event through the inherited play host and checks its
 * reward popup, its counter and its ways out. Visit writes the player's count into the server
 * state and then opens the event, while Left computes from the same event table the text that this
 * count should produce. The last test needs no screen and calls the reward lookup directly.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class MiniCollectionTopTests : SortieSceneTestBase
{
    const int Ended = 800001;
    const int Running = 800002;

    /// <summary>Returns the text that shows how much is missing until the next reward.</summary>
    static string Left(int quest, int count) =>
        $"あと{EventTable.Get(quest).Tracks[0].Steps.First(step => step.Need > count).Need - count}個獲得で";

    void Visit(int quest, int count)
    {
        play.Arrange(call =>
        {
            // Top is asked for before the count is raised, so the steps that the new count reaches
            // are still unannounced when the screen opens.
            call.VisitEvent(quest).Know().Top<MiniCollectionEventEntity>();
            call.VisitEvent(quest).Progress.Count = count;
        });
        play.OpenEvent(quest);
    }

    [Fact]
    public void New_steps_pop_up_once_and_every_way_leads_back()
    {
        int count = (int)EventTable.Get(Running).Tracks[0].Steps[1].Need + 10;
        Visit(Running, count);
        play.WaitFor("獲得報酬");
        play.Back();
        foreach (string button in new[] { "questBtn", "storyBtn", "effectCharaBtn", "info" })
        {
            play.Tap(button);
            // The first Back happens in any case, and up to three more follow until questBtn is
            // visible again, because the ways out differ in depth.
            for (int backs = 0; backs < 4 && (backs == 0 || !play.Sees("questBtn")); backs++)
                play.Back();
            Assert.True(play.Sees(Left(Running, count)), $"{button}: {play.Describe()}");
            Assert.False(play.Sees("獲得報酬"));
        }
        play.Tap("gachaBtn");
        play.WaitFor(GachaTable.Find(EventTable.Get(Running).Gacha)!.Steps[0].Trades[0].Topic);
    }

    [Fact]
    public void An_ended_one_shows_its_finished_track_and_leads_to_no_quest()
    {
        Visit(Ended, count: 0);
        Assert.Equal((true, false, false), (play.Sees("COMPLETE"), play.Sees(Left(Ended, count: 0)), CanPress("questBtn")));
    }

    [Fact]
    public void The_next_reward_is_found_by_kind_and_id()
    {
        static EventAchevedEntity Step(RewardType type) =>
            new()
            {
                reward_type = (int)type,
                reward_id = 10002,
                name = $"{type}",
            };
        // Both steps share the id 10002, so a lookup by id alone would return the Item step, which
        // comes first.
        var track = new EventRewardEntity { achieved_reward_type = 5, achieved_list = [Step(RewardType.Item), Step(RewardType.Equip)] };
        var next = new NextRewardEntity
        {
            achieved_reward_type = 5,
            reward_type = (int)RewardType.Equip,
            reward_id = 10002,
            remain_value = 3,
        };
        Assert.Equal("Equip", EventNextItemRewardModel.Of(track, [next])?.Reward.Name);
    }
}
