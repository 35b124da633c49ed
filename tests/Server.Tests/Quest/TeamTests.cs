/*
 * Checks how a player's teams are saved, named, copied, formed automatically and kept apart by
 * set. The tests sign in first, because Arrange finds the player by the tokens that this brings.
 * Ask then sends a request as the client does, while Arrange works on the player inside the
 * server. Results are often read back through Teams, which shows what was stored and not merely
 * what was answered. Team n stands at index n - 1 of that list.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class TeamTests : ServerTestBase
{
    async Task<TeamListItemEntity[]> Teams() => (await Ask<TeamListRepository>(ApiName.TeamList, new TeamListRequest())).result.team_list;

    /// <summary>
    /// Keeps the order of the places, so comparing two results also compares who stands where.
    /// </summary>
    static int[] Members(TeamListItemEntity team) => [.. team.unit_list.Select(unit => unit.unit_id)];

    /// <param name="sisters">The ids of the sisters; negative for borrowed ones.</param>
    [Theory]
    [InlineData(true, 3, new int[0], new int[0])]
    [InlineData(true, 10, new[] { 1013001, 1001001 }, new[] { -2004001, 2003001 })]
    [InlineData(false, 0, new[] { 1001001 }, new int[0])]
    [InlineData(false, 1, new[] { 1001001, 1001001 }, new int[0])]
    [InlineData(false, 1, new[] { 1004001 }, new int[0])]
    [InlineData(false, 1, new[] { 1001001, 1002001, 1003001, 1008001, 1009001, 1006001 }, new int[0])]
    [InlineData(false, 1, new int[0], new[] { 2001001, 2001001 })]
    [InlineData(false, 1, new int[0], new[] { 2001001, 2002001, 2003001 })]
    [InlineData(false, 1, new int[0], new[] { 2004001 })]
    [InlineData(false, 1, new int[0], new[] { -2001001 })]
    [InlineData(false, 1, new int[0], new[] { -2004001, -2006001 })]
    public async Task A_team_is_saved_as_it_is_or_not_at_all(bool isSaved, int id, int[] characters, int[] sisters)
    {
        // The rows that are kept include an empty team, and one whose characters don't come in the
        // order of their ids, so sorting them would fail. Among the refused rows are team 0, a
        // character or a sister given twice, six characters, three sisters and two borrowed
        // sisters.
        await SignIn();
        int[][] before = [.. (await Teams()).Select(Members)];
        // The sign becomes the flag for borrowing: -2004001 is sent as 2004001 and true.
        var request = new TeamUpdateRequestEntity(
            id,
            characters,
            [.. sisters.Select(sister => new SisterRequestEntity(Math.Abs(sister), sister < 0))]
        );
        await Ask<TeamUpdateRepository>(ApiName.TeamUpdate, request);
        Assert.Equal(isSaved ? 1000 : Refusal.NoticeOnly, Envelope.code);
        // After the restart the teams come from the world's file, so a change that was made in
        // memory alone would be noticed.
        await Restart();
        TeamListItemEntity[] teams = await Teams();
        // The whole list is compared, so a save that touches another team fails too. For team 10
        // the members at index 9 are replaced with those sent; in a refused row nothing is.
        Assert.Equal(before.Select((team, i) => isSaved && i + 1 == id ? characters : team), teams.Select(Members));
        // Turns the flag back into the sign: is_rental 1 gives the factor 1 - 2 = -1, and 0 gives
        // 1.
        if (isSaved)
            Assert.Equal(sisters, teams[id - 1].sister_unit_list.Select(sister => sister.sister_unit_id * (1 - 2 * sister.is_rental)));
    }

    /// <summary>
    /// The escaped strings are verbatim, so their backslashes reach the server, and the length
    /// counts after they are resolved. The first name has 13 characters as sent but 5 as kept,
    /// while "thirteen char" has 13 either way. Blank text, half an escape and a lone surrogate are
    /// refused as well.
    /// </summary>
    [Theory]
    [InlineData(@"\u661f\ \(1\)", "星 (1)")]
    [InlineData("twelve chars", "twelve chars")]
    [InlineData("thirteen char", null)]
    [InlineData(@"\ \u3000", null)]
    [InlineData(@"a\nb", null)]
    [InlineData(@"\u30", null)]
    [InlineData(@"\ud800", null)]
    public async Task A_name_has_one_to_twelve_characters(string sent, string? kept)
    {
        await SignIn();
        await Ask<ChangeTeamNameRepository>(ApiName.TeamNameChange, new ChangeTeamNameEntity { team_id = 2, team_name = sent });
        // A refused name leaves the default one in place.
        Assert.Equal(kept ?? "チーム2", (await Teams())[1].team_name);
    }

    [Fact]
    public async Task A_copy_takes_the_members_but_not_the_name()
    {
        await SignIn();
        TeamListItemEntity copy = (
            await Ask<TeamSaveRepository>(ApiName.TeamSave, new TeamSaveEntity { team_id = 1, target_team_id = 4 })
        ).result;
        // The copy is described as the target: it has the number and the default name of team 4.
        Assert.Equal((4, "チーム4", 2), (copy.team_id, copy.team_name, copy.sister_unit_list.Length));
        Assert.Equal(Members((await Teams())[0]), Members(copy));
        // Copying a team onto itself is refused.
        await Ask<TeamSaveRepository>(ApiName.TeamSave, new TeamSaveEntity { team_id = 1, target_team_id = 1 });
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
    }

    [Fact]
    public async Task An_automatic_team_takes_those_who_fit_and_then_the_strongest()
    {
        await SignIn();
        UnitEntity[] all = (await Ask<TeamUnitListRepository>(ApiName.TeamUnitList)).result.unit_list;
        var wish = new TeamAutoRequestEntity
        {
            team_id = 5,
            attr_type_list = [3],
            camp_list = [1],
        };
        TeamListItemEntity team = (await Ask<TeamAutoRepository>(ApiName.TeamAuto, wish)).result;
        // 1013001 comes first because of the wish, whatever its power. The four other places go to
        // the strongest of the rest, which makes five.
        Assert.Equal(
            [
                1013001,
                .. all.Where(unit => unit.unit_id != 1013001).OrderByDescending(unit => unit.power).Take(4).Select(unit => unit.unit_id),
            ],
            Members(team)
        );
        Assert.Equal([2001001, 2002001], team.sister_unit_list.Select(sister => sister.sister_unit_id));
        Assert.Equal(Members(team), Members((await Teams())[4]));
    }

    [Fact]
    public async Task An_automatic_team_borrows_nobody_whom_the_player_owns_or_can_not_borrow_again()
    {
        await SignIn();
        int[] lent = [.. SisterRentals.Values.Sisters.Select(sister => sister.Id)];
        // A borrowed sister who stays shows as a negative id. Once the player owns her, she joins
        // as the player's own. The last case takes lent[1], because lent[0] is owned by then, and
        // uses up the day's rentals.
        Assert.Equal(-lent[0], FirstSister(lent[0], _ => { }));
        Assert.Equal(lent[0], FirstSister(lent[0], call => call.Grant(Reward.Sister(lent[0]))));
        Assert.True(FirstSister(lent[1], call => call.Player.Get<TeamBook>().Rentals.Add(call.Today, SisterRentals.Values.PerDay)) > 0);

        int FirstSister(int borrowed, Action<Call> prepare) =>
            Arrange(call =>
            {
                // The borrowed sister is in the team before prepare changes the circumstances, so
                // FormTeam has to judge her anew.
                call.SaveTeam(TeamSet.Ordinary, 1, new Team([1001001], [new(borrowed, IsBorrowed: true)]));
                prepare(call);
                call.FormTeam(TeamSet.Ordinary, 1, new TeamWish([], [], [], []));
                Team.Supporter first = call.Player.Get<TeamBook>().Get(TeamSet.Ordinary, 1).Sisters[0];
                return first.IsBorrowed ? -first.Id : first.Id;
            });
    }

    [Fact]
    public async Task Who_can_join_is_shown_as_she_has_just_become()
    {
        await SignIn();
        string[] before = await Shown();
        Arrange(call =>
        {
            // The member and the sister are those that Shown reads at index 0 and 1. Six things
            // change, one for each of the six texts, so a text that was kept from the first
            // request would be found.
            OwnedCharacter member = call.Player.Get<CharacterBook>().Characters[0];
            OwnedEquipment worn = call.Player.Get<EquipmentBook>().WornBy(member.Id).First();
            OwnedSister sister = call.Player.Get<SisterBook>().Sisters[1];
            member.FirstSkillLevel++;
            member.CoreLevel++;
            worn.LimitBreaks++;
            (sister.SupportLevel, sister.ActiveLevel) = (sister.SupportLevel + 1, sister.ActiveLevel + 1);
            call.Grant(Reward.Coins(1));
        });
        Assert.All(before.Zip(await Shown()), text => Assert.NotEqual(text.First, text.Second));

        async Task<string[]> Shown()
        {
            TeamUnitListEntity all = (await Ask<TeamUnitListRepository>(ApiName.TeamUnitList)).result;
            (UnitEntity member, SisterEntity sister) = (all.unit_list[0], all.sister_unit_list[1]);
            return
            [
                member.skill_data[0].skill_detail,
                member.unique_skill_data[1].detail,
                member.equip_data[0].skill_data.skill_detail,
                sister.support_skill_data.skill_detail,
                sister.active_skill_data.skill_detail,
                $"{sister.active_skill_data.next_lv_list[0].cost_item_list.Single(cost => cost.item_id == ItemTable.Coin).have_count}",
            ];
        }
    }

    [Fact]
    public async Task An_events_bonus_prefers_the_nearly_strong_and_never_the_untrained()
    {
        await SignIn();
        UnitEntity[] all = (await Ask<TeamUnitListRepository>(ApiName.TeamUnitList)).result.unit_list;
        // Taken before anything changes: ranking[5] is the sixth strongest, who would just miss a
        // team of five without the bonus.
        int[] ranking = [.. all.OrderByDescending(unit => unit.power).Select(unit => unit.unit_id)];
        int[] Formed(int favourite) =>
            Arrange(call =>
            {
                call.FormTeam(TeamSet.Ordinary, 1, new TeamWish([], [], [], []), who => who.Id == favourite ? 50 : 0);
                return call.Player.Get<TeamBook>().Get(TeamSet.Ordinary, 1).Characters;
            });
        Assert.Contains(ranking[5], Formed(ranking[5]));
        Arrange(call =>
        {
            // Puts the first five so far ahead that the same bonus no longer lifts the sixth past
            // them.
            foreach (int id in ranking[..5])
                call.Player.Get<CharacterBook>().Get(id).Level = 80;
        });
        Assert.Equal(ranking[..5].Order(), Formed(ranking[5]).Order());
    }

    [Fact]
    public async Task Another_set_has_its_own_teams_and_its_own_door()
    {
        await SignIn();
        var set = new TeamSet("fire", FirstId: 1, Count: 5) { Admits = who => who.Attribute == CharacterAttribute.Fire };
        Arrange(call =>
        {
            call.FormTeam(set, 1, new TeamWish([], [], [], []));
            // The refusal is caught within the call, so the work goes on after it.
            Assert.Throws<Refusal>(() => call.SaveTeam(set, 2, new Team([1002001], [])));
            TeamListItemEntity team = call.DescribeTeam(set, 1);
            // Two characters are admitted, and the free places stay empty rather than go to
            // others.
            Assert.Equal([1001001, 1006001], Members(team));
        });
        // The ordinary team 1 has the same number but still holds five, so the set's team hasn't
        // replaced it.
        Assert.Equal(5, (await Teams())[0].unit_list.Length);
    }

    [Fact]
    public async Task A_sets_team_can_be_the_ordinary_one_until_it_is_changed()
    {
        await SignIn();
        var set = new TeamSet("guests") { BeginsAsOrdinary = true };
        Arrange(call =>
        {
            call.RenameTeam(TeamSet.Ordinary, 1, "first");
            // The ordinary team changes twice, and the set must follow both times. A copy made at
            // the first look would still show 1001001 in the second round.
            foreach (int member in (int[])[1001001, 1002001])
            {
                call.SaveTeam(TeamSet.Ordinary, 1, new Team([member], []));
                TeamListItemEntity team = call.DescribeTeam(set, 1);
                Assert.Equal("first", team.team_name);
                Assert.Equal([member], Members(team));
            }
            // From here the set has a team of its own. The ordinary one holds 1002001 by now, so
            // the members tell the two apart.
            call.SaveTeam(set, 1, new Team([1001001], []));
            TeamListItemEntity own = call.DescribeTeam(set, 1);
            Assert.NotEqual("first", own.team_name);
            Assert.Equal([1001001], Members(own));
        });
    }
}
