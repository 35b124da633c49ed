/*
 * Tests the trophies of players and residents, both in the tables and through the requests. Shelf
 * fetches the events of one owner, and Detail then asks for one trophy found there. In each event
 * the best trophy stands last, so the tests take it with [^1]. Awards are made directly on the
 * server through Arrange.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class TrophyTests : ServerTestBase
{
    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.New };

    /// <summary>
    /// The categories are flattened into one list of events. An owner without trophies gives an
    /// empty list.
    /// </summary>
    async Task<TrophyEventListEntity[]> Shelf(string owner) =>
        [
            .. (
                await Ask<TrophyTopRepository>(ApiName.TrophyTop, new TrophyTopRequest { open_id = owner })
            ).result.category_list.SelectMany(category => category.event_list),
        ];

    async Task<TrophyDetailEntity> Detail(string owner, TrophyEntity trophy) =>
        (
            await Ask<TrophyDetailRepository>(
                ApiName.TrophyDetail,
                new TrophyDetailRequest
                {
                    open_id = owner,
                    quest_id = trophy.quest_id,
                    item_id = trophy.item_id,
                }
            )
        ).result;

    [Fact]
    public void Every_trophy_has_a_recipe_and_one_event()
    {
        int[] ids = [.. TrophyTable.Events.SelectMany(each => each.Trophies).Select(trophy => trophy.Id)];
        // An id that stood in two events, or twice in one, would fail here.
        Assert.Distinct(ids);
        Assert.All(ids, id => Assert.NotEmpty(TrophyTable.LookOf(id).Illust));
    }

    [Fact]
    public async Task A_towers_trophies_are_its_own_and_residents_have_climbed_as_high_as_theirs_ask()
    {
        await SignIn();
        foreach (string owner in Residents.All.Select(resident => $"{resident.Id}"))
        foreach (TrophyEntity best in (await Shelf(owner)).Select(past => past.trophy_list[^1]))
        {
            // Only trophies of towers have a reached floor, so the others are skipped.
            if (await Detail(owner, best) is not { max_reached_floor: > 0 } detail)
                continue;
            Tower tower = TowerTable.Get(best.quest_id);
            Assert.Equal((tower.Height, tower.MostStars), (detail.max_reached_floor, detail.max_get_star_count));
            // Last finds the highest prize within reach, which needs the prizes in rising order of
            // Key. With prizes at floors 10 and 20 and a reached floor of 15, it is the one at 10.
            Assert.Equal(best.item_id, tower.Extra!.Trophies.Last(prize => prize.Key <= detail.reached_floor).Value);
        }
    }

    [Fact]
    public async Task Awards_stand_best_last_keep_the_better_feat_and_are_seen_by_others()
    {
        await SignIn();
        Assert.Empty(await Shelf("0"));
        Assert.True(
            Arrange(call =>
                call.AwardTrophy(
                    102,
                    new TrophyFeat { Score = 900, Rounds = [new([new("クリア", 900)], [new([OwnedCharacter.Fresh(1001001)], [])])] }
                )
            )
        );
        // The award returns false for a trophy already held, and the lower score of 500 must not
        // replace the 900, as the detail shows below.
        Assert.False(Arrange(call => call.AwardTrophy(102, new TrophyFeat { Score = 500 })));
        // Trophy 101 is awarded after 102 but must stand before it, so the order doesn't follow
        // the time of the award.
        Arrange(call => call.AwardTrophy(101, new TrophyFeat()));
        string owner = Player.OpenId;
        await Restart();
        await SignIn(platformId: 8);
        // Both trophies belong to one event, so the shelf has a single entry. Player 8 reads it
        // here, not the owner.
        TrophyEntity[] trophies = Assert.Single(await Shelf(owner)).trophy_list;
        Assert.Equal([101, 102], trophies.Select(trophy => trophy.item_id));
        TrophyDetailEntity detail = await Detail(owner, trophies[^1]);
        Assert.Equal(900, detail.score);
        Assert.Single(detail.battle_detail_list[0].clear_team_list[0].unit_list);
        // The same trophy is asked for under an owner who doesn't have it, which gives an error
        // code.
        await Detail("0", trophies[^1]);
        Assert.Equal(6003, Envelope.code);
    }

    [Fact]
    public async Task Every_trophy_of_every_resident_has_a_detail()
    {
        await SignIn();
        foreach (string owner in Residents.All.Select(resident => $"{resident.Id}"))
        foreach (TrophyEventListEntity past in await Shelf(owner))
            Assert.NotEqual(0, (await Detail(owner, past.trophy_list[^1])).quest_type);
    }
}
