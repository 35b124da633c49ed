using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests of finding real and invented players, of random numbers, and of new accounts.</summary>
public sealed class WorldTests : ServerTestBase
{
    Start start = Start.Seasoned;

    protected override ServerOptions Change(ServerOptions options) => options with { Start = start };

    [Fact]
    public async Task Accounts_and_residents_are_found_alike()
    {
        await SignIn();
        Person[] everybody = Arrange(call => call.Everybody().ToArray());
        Assert.Equal(Player, everybody[0].Account);
        Assert.All(everybody, person => Assert.Equal(person, Arrange(call => call.FindPerson(person.OpenId))));
        Assert.All(everybody, person => Assert.NotNull(CharacterTable.Find(person.Favorite)));
        Assert.All(Residents.All, resident => Assert.InRange(resident.Id, 200_000_000, 999_999_999));
        Assert.All((string[])["", "0", "-1", "100000000", "100000002", "99999999999999999999", " 100000001"], id =>
            Assert.Null(Arrange(call => call.FindPerson(id)))
        );
    }

    [Fact]
    public void Chance_follows_its_seed_and_its_weights()
    {
        int[] drawn = Draw();
        Assert.Equal(Draw(), drawn);
        Assert.DoesNotContain(0, drawn);
        Assert.InRange(drawn.Count(weight => weight == 1), 60, 140);

        static int[] Draw()
        {
            var chance = new Chance(seed: 4);
            return [.. Enumerable.Range(0, 1000).Select(_ => chance.Pick([0, 1, 0, 9, 0], weight => weight))];
        }
    }

    [Theory]
    [InlineData(Start.New, 1, 0)]
    [InlineData(Start.Seasoned, 12, 1)]
    public async Task Each_start_can_be_played_from_and_only_the_seasoned_one_knows_the_great_gift(Start chosen, int rank, int isGiven)
    {
        start = chosen;
        await Restart();
        await SignIn();
        Assert.Equal((rank, Envelope.user_data.max_stamina), (Envelope.user_data.user_rank, Envelope.user_data.stamina));
        HomeUnitEntity[] atHome = (await Ask<HomeDataRepository>(ApiName.HomeData)).result.home_unit_list;
        Assert.All(atHome.Where(unit => unit.position <= 3), unit => Assert.NotNull(Player.Get<CharacterBook>().Find(unit.unit_illust_id)));

        var answer = await Ask<SerialcodeRepository>(ApiName.Serialcode, new SerialcodeRequest { serial_code = "ALLTHESTARS777" });
        Assert.Equal(isGiven, answer.result.is_success);
        string[] missing =
        [
            .. CharacterTable.All.Where(who => Player.Get<CharacterBook>().Find(who.Id) is null).Select(who => $"{who.Id} {who.Name}"),
            .. SisterTable.All.Where(who => Player.Get<SisterBook>().Find(who.Id) is null).Select(who => $"{who.Id} {who.Name}"),
        ];
        if (isGiven == 1)
            Assert.True(missing.Length == 0, $"The code in World/SerialCodes.json doesn't give {string.Join(", ", missing)}.");
        else
            Assert.NotEmpty(missing);
    }
}
