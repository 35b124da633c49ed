/*
 * Plays floors of the towers and checks which of them open, what they pay and what remains when a
 * tower has closed. A battle takes two steps: Begin returns the setup, and Win makes a report of
 * victory from it. The report names no floor, so it belongs to the battle that the player has
 * begun. Normal and Extra ask for the lists as the client does, and this isn't mere reading: it
 * can give rewards that are due, or clear a mark or an announcement. The clock stands still until
 * a test moves it.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>
/// Tests of the towers. The player has cleared 7 floors of the normal tower, 2 of the flame tower and 9 of the extra tower.
/// </summary>
public sealed class TowerTests : ServerTestBase
{
    const int FlameTeam = 11;

    async Task<FinisQuestStageListResultEntity> Normal() => (await Ask<FinisQuestStageListRepository>(ApiName.FinisStageList)).result;

    async Task<QuestEventDataEntity> ExtraBanner() =>
        (await Ask<QuestEventListRepository>(ApiName.QuestEventList)).result.event_list.Single(each => each.quest_type == 7000);

    /// <summary>
    /// The quest id comes from the banner, since the tower that runs depends on the date.
    /// </summary>
    async Task<FinisQuestStageListResultEntity> Extra()
    {
        var request = new ExtraFinisStageListRequestEntity { quest_id = (await ExtraBanner()).quest_id };
        return (await Ask<FinisQuestStageListRepository>(ApiName.ExtraFinisStageList, request)).result;
    }

    BattleStartResultEntity Begin(int stage, int team = 1) => Arrange(call => call.BeginBattle(new() { stage_id = stage, team_id = team }));

    /// <summary>Wins a floor. The score is 7,790 with all HP left, and 5,790 with almost none.</summary>
    BattleEndBattleResultDataEntity Win(int stage, int team = 1, bool isUnhurt = true) => Win(Begin(stage, team), isUnhurt);

    /// <summary>
    /// Takes the setup instead of the floor, so that a test can let time pass between the start and
    /// the end of a battle. If isUnhurt is false, 1 HP is left: still a victory, but worth 2,000
    /// points less.
    /// </summary>
    BattleEndBattleResultDataEntity Win(BattleStartResultEntity setup, bool isUnhurt = true)
    {
        var report = new BattleEndRequestEntity();
        report.battle_data.player_team_hp = isUnhurt ? setup.player_team_hp : 1;
        report.battle_data.max_turn_damage = 10_000;
        report.battle_data.wave_result = [.. setup.wave_list.Select(_ => new BattleEndWaveResultEntity { defeat_count = 99 })];
        return Arrange(call => call.EndBattle(report)).battle_result_data;
    }

    [Fact]
    public async Task Floors_open_one_by_one_and_each_rank_pays_once()
    {
        await SignIn();
        // Floor 7 is the last one cleared, so 8 is open and 9 is not.
        Assert.Throws<Refusal>(() => Begin(40000009));
        Assert.Equal([101], Win(40000008, isUnhurt: false).get_reward_list.first_only.Select(prize => prize.condition_rank));
        BattleEndBattleResultDataEntity better = Win(40000008);
        Assert.Equal(103, better.stage_rank);
        // Rank 101 was paid for the low score, so the better one pays just the two ranks that are
        // new.
        Assert.Equal([102, 103], better.get_reward_list.first_only.Select(prize => prize.condition_rank));
        Assert.Empty(better.get_reward_list.drop);
        Assert.Empty(Win(40000008, isUnhurt: false).get_reward_list.first_only);
        await Restart();
        // The list runs from the top down, so the first open floor is the highest one.
        FinisQuestStageListEntity top = (await Normal()).stage_list.First(floor => floor.is_unlock == 1);
        Assert.Equal((9, 0), (top.stage_no, top.is_clear));
        // The last win scored less, and must not replace the best score.
        Assert.Equal(better.stage_score, (await Normal()).stage_list.Single(floor => floor.stage_no == 8).highest_score);
    }

    [Fact]
    public async Task A_step_of_the_total_score_is_given_and_told_once()
    {
        await SignIn();
        Assert.Empty((await Normal()).get_reward_achieved_ids);
        Win(40000008);
        // Counted after the win but before the list is asked for. The rise by one therefore comes
        // from asking, and asking again adds nothing.
        int before = Arrange(call => call.Held(Reward.Equipment(13002)));
        Assert.Equal(3, Assert.Single((await Normal()).get_reward_achieved_ids));
        Assert.Empty((await Normal()).get_reward_achieved_ids);
        Assert.Equal(before + 1, Arrange(call => call.Held(Reward.Equipment(13002))));
    }

    [Fact]
    public async Task An_attribute_tower_takes_its_own_team_and_three_challenges_a_day()
    {
        await SignIn();
        var auto = new AttributeTowerTeamAutoRequestEntity { quest_type = 401, team_id = FlameTeam };
        Assert.All((await Ask<TeamAutoRepository>(ApiName.AttributeTowerTeamAuto, auto)).result.unit_list, unit =>
            Assert.Equal(1, unit.attr_type)
        );
        // The ordinary team 1 and floor 2, which is already cleared, are turned away. These
        // refusals cost no challenge, since three starts still fit into the day.
        Assert.Throws<Refusal>(() => Begin(40100003, team: 1));
        Assert.Throws<Refusal>(() => Begin(40100002, FlameTeam));
        Assert.Throws<Refusal>(() => Begin(40500001, team: 31));
        Begin(40100003, FlameTeam);
        Begin(40100003, FlameTeam);
        // A start counts even if its battle is not ended: the two above and this one make three,
        // so none remains.
        Assert.Equal(0, Win(40100003, FlameTeam).remain_challenge_count);
        Assert.Throws<Refusal>(() => Begin(40100004, FlameTeam));
        Time.Now = Time.Now.AddDays(1);
        // The new day brings three challenges again, and this one leaves two. Floor 4 is open
        // because floor 3 was won.
        Assert.Equal(2, Win(40100004, FlameTeam).remain_challenge_count);
    }

    [Fact]
    public async Task The_upper_floors_are_announced_once_and_the_next_run_begins_on_the_ground()
    {
        await SignIn();
        int tenth = (await Extra()).stage_list.Single(floor => floor.stage_no == 10).stage_id;
        Win(tenth);
        // These are two requests, sent from left to right: the first one uses up the announcement.
        Assert.Equal((1, 0), ((await Extra()).is_release_strength_floor, (await Extra()).is_release_strength_floor));
        // Begun in one run and ended 28 days later, in another. The late victory must not count
        // there, so the number of cleared floors stays 0.
        BattleStartResultEntity leftOpen = Begin(tenth);
        Time.Now = Time.Now.AddDays(14);
        Assert.Throws<Refusal>(() => Begin(tenth));
        Time.Now = Time.Now.AddDays(14);
        Win(leftOpen);
        Assert.Equal(0, Arrange(call => call.AscentOf(TowerTable.FindFloor(tenth)!.Tower).Cleared()));
    }

    [Fact]
    public async Task An_extra_towers_rewards_for_the_total_score_come_as_presents_when_it_has_closed()
    {
        await SignIn();
        (Tower tower, int given) = Arrange(call => (call.RunningTower(), call.AscentOf(call.RunningTower()).StepsGiven));
        // Steps counts from 0, so Steps[given] is the next one due, and the score for given + 1
        // covers two. If 3 steps were given before, those at index 3 and 4 are expected as
        // presents.
        Arrange(call => call.Ascend(tower, tower.Steps![given + 1].Need));
        Time.Now = Time.Now.AddDays(14);
        // The tower has closed before the first visit. The second comes 14 days later and must
        // find the same two presents, not four.
        for (int visits = 0; visits < 2; visits++, Time.Now = Time.Now.AddDays(14))
        {
            await Ask<HomeDataRepository>(ApiName.HomeData);
            var sent = Player.Get<PresentBook>().Waiting.Where(present => present.Text.Contains(tower.Name));
            Assert.Equal(tower.Steps![given..(given + 2)].Select(step => step.Reward), sent.Select(present => present.Reward));
        }
    }

    [Fact]
    public async Task An_extra_tower_is_marked_until_it_has_been_entered()
    {
        await SignIn();
        Assert.Equal(1, (await ExtraBanner()).is_batch);
        // Listing the floors counts as entering the tower.
        await Extra();
        Assert.Equal(0, (await ExtraBanner()).is_batch);
    }

    [Fact]
    public async Task An_extra_towers_tenth_floor_wins_a_trophy_with_the_true_record()
    {
        await SignIn();
        // Trophies from before would get in the way, because Assert.Single allows just the one
        // that this win brings.
        Arrange(call => call.Player.Get<TrophyBook>().Won.Clear());
        int tenth = (await Extra()).stage_list.Single(floor => floor.stage_no == 10).stage_id;
        Win(tenth);
        var (trophy, feat) = Assert.Single(Arrange(call => call.Player.Get<TrophyBook>().Won));
        Tower tower = TowerTable.FindFloor(tenth)!.Tower;
        Assert.Equal(tower.Id, TrophyTable.EventOf(trophy)!.Quest);
        Assert.Equal((10, 15, Arrange(call => call.AscentOf(tower).Stars())), (feat.Floor, feat.MaxFloor, feat.Stars));
    }

    [Fact]
    public async Task The_normal_tower_has_what_its_screens_presume()
    {
        await SignIn();
        FinisQuestStageListEntity[] floors = (await Normal()).stage_list;
        Assert.Equal(Enumerable.Range(1, 100).Reverse(), floors.Select(floor => floor.stage_no));
        Assert.All(floors, floor => Assert.Equal([101, 102, 103], floor.stage_reward_list.Select(prize => prize.condition_rank)));
        // Assert.Single fails if no enemy of a floor is marked, and also if two are.
        Assert.All(floors, floor => Assert.Single(floor.enemy_list, enemy => enemy.is_first_view > 0));
        Assert.Contains(floors, floor => floor.is_defeat_attack > 0);
        var effects = floors.SelectMany(floor => floor.stage_field_effect_list).SelectMany(wave => wave.field_effect_list);
        Assert.Equal(14, effects.DistinctBy(effect => effect.effect_type).Count());
    }
}
