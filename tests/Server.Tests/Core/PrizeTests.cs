using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests that prizes which are offered again and again are useful to players who have played for some weeks.</summary>
public sealed class PrizeTests : ServerTestBase
{
    const int EarlyChapters = 3;

    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.New };

    /// <summary>The prizes that players are offered again and again, and where they are offered.</summary>
    static IEnumerable<(string Place, Reward Prize)> Offered =>
        [
            .. GachaTable
                .All.Where(gacha => gacha.Choice == 0)
                .SelectMany(gacha => gacha.PickUps.Select(id => (gacha.Name, Reward.Character(id))))
                .Where(each => CharacterTable.Get(each.Item2.Id).Rarity < GachaOdds.TopRarity),
            .. EventTable.All.SelectMany(of => of.Tracks.SelectMany(track => track.Steps).Select(step => (of.Name, step.Reward))),
            .. MissionTable
                .All.Where(list => list.Period is not null)
                .SelectMany(list => list.Missions.SelectMany(mission => mission.Rewards.Select(reward => (mission.Name, reward)))),
            .. BoxTable.Values.Featured.Values.SelectMany(boxes => boxes.SelectMany(box => box.Select(prize => ("a box", prize.Thing)))),
            .. PassTable.Values.SelectMany(pass => pass.Rows.SelectMany(row => row.Gives.Select(reward => (pass.Name, reward)))),
            .. SoloRaid.All.SelectMany(raid =>
                raid.Bands.SelectMany(band => band.Rewards.Select(reward => ($"solo raid {raid.Quest}", reward)))
            ),
            .. TowerTable.Extra.SelectMany(tower => tower.Steps!.Select(step => (tower.Name, step.Reward))),
            .. StampCard.Find(1)!.Rewards.Select(reward => ("a stamp card", reward)),
        ];

    [Fact]
    public async Task No_lasting_offer_is_somebody_or_something_that_everybody_has_by_then()
    {
        await SignIn();
        Arrange(call =>
        {
            call.Grant(
                MainQuestTable
                    .Chapters.Where(chapter => chapter.Number <= EarlyChapters)
                    .SelectMany(chapter => chapter.Normal)
                    .SelectMany(stage => stage.FirstRewards().Select(each => each.Reward))
            );
            call.Grant(
                MissionTable
                    .All.Where(list =>
                        list.Kind is MissionListKind.Beginner or MissionListKind.BeginnerCampaign or MissionListKind.Achievement
                    )
                    .SelectMany(list => list.Missions)
                    .Where(mission => mission.Measure == Measure.MainStage)
                    .SelectMany(mission => mission.Rewards)
            );
            call.Grant(VoteTable.Values.Milestones.Select(milestone => milestone.Reward));
        });
        Assert.Empty(Arrange(call => Offered.Where(each => IsOnce(each.Prize) && call.Held(each.Prize) > 0).ToArray()));
    }

    static bool IsOnce(Reward prize) => prize.Kind is RewardKind.Character or RewardKind.Sister or RewardKind.Frame;

    [Fact]
    public async Task A_prize_that_would_come_as_something_else_is_shown_as_that()
    {
        await SignIn();
        VoteMilestone last = VoteTable.Values.Milestones[^1];
        Assert.Equal((int)RewardKind.Character, (await Shown()).reward_type);
        Arrange(call => call.Grant(last.Reward));
        Reward instead = Holding.Of(RewardKind.Character).Instead(last.Reward.Id)!;
        PopuplarityRewardEntity shown = await Shown();
        Assert.Equal(((int)instead.Kind, instead.Id, instead.Count), (shown.reward_type, shown.reward_id, shown.reward_count));

        Arrange(call => call.Grant(Reward.Item(VoteTable.Values.Ticket, last.Votes)));
        var request = new PopuplarityVoteExecRequest { character_id = VoteTable.Candidates[0].CharacterId, vote_count = last.Votes };
        shown = (await Ask<PopuplarityVoteExecRepository>(ApiName.PopuplarityExec, request)).result.get_reward_data_list[^1];
        Assert.Equal((instead.Id, instead.Count), (shown.reward_id, shown.reward_count));
        Assert.Equal((int)RewardKind.Character, (await Shown()).reward_type);

        async Task<PopuplarityRewardEntity> Shown() => (await Ask<PopuplarityTopRepository>(ApiName.PopuplarityTop)).result.reward_list[^1];
    }
}
