/*
 * Tests the weekly vote: tickets, milestones, the places shown on each day, and the result. Top,
 * Vote and Result send the requests, and Top also hands out the day's tickets, so a test that
 * counts tickets calls it before voting. The days that tests add to Time.Now are counted from the
 * Wednesday on which the clock begins, and they decide whether votes are taken and what is told.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests of the vote. The clock begins on a Wednesday at noon.</summary>
public sealed class VoteTests : ServerTestBase
{
    /// <summary>
    /// This is the id of a character. The longer id 1002001 is that of a unit, and a vote for it is
    /// refused.
    /// </summary>
    const int Ruri = 1002;
    static readonly int ticket = VoteTable.Values.Ticket;

    async Task<PopuplarityTopEntity> Top() => (await Ask<PopuplarityTopRepository>(ApiName.PopuplarityTop)).result;

    async Task<PopuplarityVoteResultEntity> Result() => (await Ask<PopuplarityVoteResultRepository>(ApiName.PopuplarityResult)).result;

    async Task<PopuplarityVoteExecEntity> Vote(int character, int count)
    {
        var request = new PopuplarityVoteExecRequest { character_id = character, vote_count = count };
        return (await Ask<PopuplarityVoteExecRepository>(ApiName.PopuplarityExec, request)).result;
    }

    static PopuplarityUnitDataEntity RuriIn(PopuplarityTopEntity top) => top.unit_list.Single(unit => unit.character_id == Ruri);

    [Theory]
    [InlineData(Ruri, 0)]
    [InlineData(Ruri, -5)]
    [InlineData(Ruri, 31)]
    [InlineData(Ruri, int.MaxValue)]
    [InlineData(1002001, 1)]
    [InlineData(Ruri, 1, 3)]
    public async Task A_wrong_vote_is_refused_and_costs_nothing(int character, int count, int daysLater = 0)
    {
        await SignIn();
        // This brings the 30 tickets, so a vote of 31 is just one too many. The last case is a
        // valid vote, but three days later it is Saturday, when none is taken.
        await Top();
        Time.Now = Time.Now.AddDays(daysLater);
        await Vote(character, count);
        Assert.Equal((Refusal.NoticeOnly, 30), (Envelope.code, Held(ticket)));
    }

    [Fact]
    public async Task Milestones_pay_once_a_week_and_everybody_sees_the_votes()
    {
        await SignIn();
        (int before, int coins) = (RuriIn(await Top()).all_vote_count, Held(ItemTable.Coin));
        VoteMilestone[] milestones = VoteTable.Values.Milestones[..2];
        // A single vote with the count of the second milestone passes both at once, so both
        // rewards must come in one answer.
        int votes = milestones[^1].Votes;
        Assert.Equal(
            milestones.Select(each => each.Votes),
            (await Vote(Ruri, votes)).get_reward_data_list.Select(reward => reward.need_value)
        );
        // Two votes more must not pay the same milestones again.
        PopuplarityVoteExecEntity again = await Vote(Ruri, 2);
        Assert.Empty(again.get_reward_data_list);
        Assert.Equal(
            (votes + 2, 30 - votes - 2, coins + milestones.Sum(each => each.Reward.Id == ItemTable.Coin ? each.Reward.Count : 0)),
            (again.total_individual_vote_count, again.vote_item_data.have_count, Held(ItemTable.Coin))
        );

        await SignIn(platformId: 8);
        PopuplarityUnitDataEntity seen = RuriIn(await Top());
        // The other player sees the raised total, but has no votes of their own.
        Assert.Equal((before + votes + 2, 0), (seen.all_vote_count, seen.individual_vote_count));

        await Vote(Ruri, 1);
        Time.Now = Time.Now.AddDays(7);
        // In the new week the count begins again, so a single vote reaches the first milestone
        // once more.
        Assert.Single((await Vote(Ruri, 1)).get_reward_data_list);
    }

    [Theory]
    [InlineData(-2, -2, null)]
    [InlineData(0, null, 1)]
    [InlineData(2, -1, 4)]
    public async Task Secret_places_stand_in_kana_order_without_counts(int daysLater, int? secret, int? firstTold)
    {
        Time.Now = Time.Now.AddDays(daysLater);
        await SignIn();
        PopuplarityUnitDataEntity[] units = (await Top()).unit_list;
        // A negative vote count means that it is withheld.
        ILookup<bool, PopuplarityUnitDataEntity> isTold = units.ToLookup(unit => unit.all_vote_count >= 0);
        // A null firstTold means that no place at all is told. Otherwise the characters below the
        // told places share the rank Threshold. With a firstTold of 4, the places before it carry
        // the rank -1 instead.
        int[] secrets = firstTold is null ? [] : [VoteTable.Values.Threshold];
        Assert.Equal(secret is { } withheld ? [withheld, .. secrets] : secrets, isTold[false].Select(unit => unit.rank).Distinct());
        // Characters with equal votes share a place.
        Assert.All(isTold[true], unit =>
            Assert.Equal(firstTold + isTold[true].Count(other => other.all_vote_count > unit.all_vote_count), unit.rank)
        );
        foreach (var shared in isTold[false].GroupBy(unit => unit.rank))
        {
            string[] readings = [.. shared.Select(unit => CharacterTable.Get(unit.unit_id).Reading)];
            Assert.Equal(readings.Order(StringComparer.Ordinal), readings);
        }
    }

    [Fact]
    public async Task Tickets_come_once_a_day_and_never_pile_up_beyond_the_limit()
    {
        await SignIn();
        // The days add up: Wednesday twice, back to Tuesday, then Friday and two more Fridays.
        // Neither a second visit nor a clock set back brings tickets, and 99 is the limit.
        foreach ((int days, int held) in new[] { (0, 30), (0, 30), (-1, 30), (3, 50), (7, 99), (7, 99) })
        {
            Time.Now = Time.Now.AddDays(days);
            Assert.Equal(held, (await Top()).vote_item_data.have_count);
        }
        // What goes beyond the limit must not turn up as a waiting present either.
        Assert.DoesNotContain(Player.Get<PresentBook>().Waiting, present => present.Reward.Id == ticket);
    }

    [Fact]
    public async Task The_result_is_new_each_week_and_its_scenario_only_once()
    {
        await SignIn();
        // There is no result yet on Wednesday. This early check must not mark the coming one as
        // seen.
        await Ask<PopuplarityVoteResultCheckRepository>(ApiName.PopuplarityResultCheck);
        await Result();
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
        for (int week = 0; week < 2; week++)
        {
            // Four days lead to Sunday, when the first result is out, and seven more to the next
            // one.
            Time.Now = Time.Now.AddDays(week == 0 ? 4 : 7);
            PopuplarityVoteResultEntity result = await Result();
            Assert.Equal((0, week == 0 ? 1 : 0), (result.is_view_result, result.play_scenario.Length));
            await Ask<PopuplarityVoteResultCheckRepository>(ApiName.PopuplarityResultCheck);
            // After the check, the same result counts as seen and brings no scenario.
            Assert.True(await Result() is { is_view_result: 1, play_scenario: [] });
        }
    }
}
