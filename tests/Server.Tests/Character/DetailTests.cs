using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class DetailTests : ServerTestBase
{
    const int Scroll = 15004;
    const int Halfway = 2002001;

    async Task<SisterEntity> Sister() =>
        (await Ask<SisterListRepository>(ApiName.SisterList)).result.sister_unit_list.Single(each => each.sister_unit_id == Halfway);

    /// <param name="steps">Two numbers for each step: its kind, and how often it is taken.</param>
    async Task<int> Strengthen(params int[] steps)
    {
        SisterStrengthenEntity[] list =
        [
            .. steps.Chunk(2).Select(step => new SisterStrengthenEntity { strengthen_type = step[0], exec_count = step[1] }),
        ];
        var request = new SisterStrengthenExecRequestEntity { sister_unit_id = Halfway, exec_strengthen_list = list };
        await Ask<SisterStrengthenExecRepository>(ApiName.SisterStrengthenExec, request);
        return Envelope.code;
    }

    void GivePlenty() => Arrange(call => call.Grant(Reward.Item(Scroll, 200), Reward.Item(15005, 50), Reward.Coins(1_000_000)));

    [Fact]
    public async Task Every_preview_is_told_as_she_comes_and_fully_grown_without_equipment()
    {
        await SignIn();
        foreach (Character who in CharacterTable.All)
        {
            var request = new QuestRewardCharaDataRequest { unit_id = who.Id };
            UnitEntity[] twins = (await Ask<QuestRewardCharaDataRepository>(ApiName.QuestRewardChara, request)).result.detail_unit_list;
            Assert.Equal([(who.Id, 1, who.Rarity), (who.Id, 80, 5)], twins.Select(unit => (unit.unit_id, unit.lv, unit.rarity)));
            Assert.All(twins, unit => Assert.Empty(unit.equip_data));
        }
    }

    [Fact]
    public async Task Nobody_is_told_of_who_is_unknown_or_not_the_players()
    {
        await SignIn();
        (ApiName, IRequest)[] requests =
        [
            (ApiName.UnitDetail, new UnitDetailRequestEntity { unit_id = 1016001 }),
            (ApiName.QuestRewardChara, new QuestRewardCharaDataRequest { unit_id = 7 }),
            (ApiName.RewardSisterDetail, new RewardSisterDetailRequestEntity { sister_unit_id = 7 }),
            (ApiName.SisterStrengthenExec, new SisterStrengthenExecRequestEntity { sister_unit_id = 2009001 }),
        ];
        foreach ((ApiName name, IRequest request) in requests)
        {
            await Ask<CommonRepository>(name, request);
            Assert.Contains(Envelope.code, (int[])[Refusal.Plain, Refusal.NoticeOnly]);
        }
    }

    [Fact]
    public async Task A_sister_becomes_what_her_rows_have_promised_for_what_they_have_asked()
    {
        await SignIn();
        GivePlenty();
        SisterEntity before = await Sister();
        (var support, var active) = (before.support_skill_data.next_lv_list[2], before.active_skill_data.next_lv_list[4]);
        Dictionary<int, int> left = support
            .cost_item_list.Concat(active.cost_item_list)
            .GroupBy(cost => cost.item_id)
            .ToDictionary(same => same.Key, same => same.First().have_count - same.Sum(cost => cost.cost_count));

        await Strengthen(1, 3, 2, 5);
        SisterEntity after = await Sister();
        Assert.Equal((support.lv, support.skill_detail), (after.support_skill_data.lv, after.support_skill_data.skill_detail));
        Assert.Equal((active.lv, active.skill_detail), (after.active_skill_data.lv, after.active_skill_data.skill_detail));
        Assert.All(left, item => Assert.Equal(item.Value, Held(item.Key)));
    }

    [Theory]
    [InlineData]
    [InlineData(1, 0)]
    [InlineData(2, -1)]
    [InlineData(1, 7)]
    [InlineData(1, int.MaxValue)]
    [InlineData(2, 1, 2, 1)]
    [InlineData(4, 1)]
    [InlineData(3, 1)]
    [InlineData(1, 1, 2, 1)] // Either alone could be paid.
    public async Task A_step_that_cannot_be_changes_nothing(params int[] steps)
    {
        await SignIn();
        int scrolls = Held(Scroll);
        Assert.Equal(Refusal.NoticeOnly, await Strengthen(steps));
        SisterEntity sister = await Sister();
        Assert.Equal((4, 3, scrolls), (sister.support_skill_data.lv, sister.active_skill_data.lv, Held(Scroll)));
    }

    [Fact]
    public async Task The_extra_ability_is_released_once_and_not_before_both_skills_are_at_their_last_level()
    {
        await SignIn();
        GivePlenty();
        Assert.Equal(Refusal.NoticeOnly, await Strengthen(3, 1));
        await Strengthen(1, 6, 2, 7);
        Assert.Equal(Refusal.NoticeOnly, await Strengthen(3, 2));
        await Strengthen(3, 1);
        Assert.Equal(1, (await Sister()).extra_support_skill_data.extra_support_skill_flg);
        Assert.Equal(Refusal.NoticeOnly, await Strengthen(3, 1));
    }

    [Theory]
    [InlineData(0, Halfway)]
    [InlineData(1, 2009001, Halfway)]
    [InlineData(2, 2009001, 2008001)]
    public async Task A_sister_helps_to_skip_from_the_release_of_her_ability_if_there_is_room(int helpers, params int[] then)
    {
        await SignIn();
        GivePlenty();
        Arrange(call => call.Searches().Sisters = [.. then.Take(helpers)]);
        await Strengthen(1, 6, 2, 7);
        await Strengthen(3, 1);
        Assert.Equal(then, Arrange(call => call.Searches().Sisters));
    }
}
