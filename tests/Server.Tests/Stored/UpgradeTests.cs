using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests of the steps that upgrade a stored world from version to version. The world is made to look old.</summary>
public sealed class UpgradeTests : ServerTestBase
{
    const int GoneItem = 999_001;
    const int Drink = 10001;

    IReadOnlyList<Upgrade> later = [];

    protected override ServerOptions Change(ServerOptions options) => options with { Upgrades = [.. Upgrades.All, .. later] };

    void Sql(string statements) => KeptWorld.Query(WorldFile, statements);

    [Fact]
    public async Task Steps_are_taken_in_their_order_and_once()
    {
        await SignIn();
        int[] levels = Levels();
        later =
        [
            Upgrade.RenameField("roster", "Characters/*", from: "Lv", to: "Level"),
            Upgrade.Edit("roster", "Characters/*", owned => owned["Level"] = (int)owned["Level"]! + 1),
            Upgrade.DropField("profile", "", "Mood"),
            Upgrade.DropDocument("garden"),
        ];

        await Restart(meanwhile: () =>
            Sql(
                """
                UPDATE document SET text = replace(text, '"Level"', '"Lv"') WHERE name = 'roster';
                UPDATE document SET text = json_remove(json_set(text, '$.Mood', 1), '$.FavoriteForm') WHERE name = 'profile';
                INSERT INTO document VALUES (1, 'garden', '{}');
                """
            )
        );
        await Restart();

        Assert.Equal(levels.Select(level => level + 1), Levels());
        // A field that the old world doesn't have needs no upgrade step.
        Assert.Equal(1, Player.Get<ProfileBook>().FavoriteForm);
        Assert.Contains(
            "Mood",
            string.Concat(KeptWorld.Query($"{WorldFile}.before-{Upgrades.All.Version() + 4}", "SELECT text FROM document"))
        );
        await Restart(meanwhile: () =>
            Assert.Empty(KeptWorld.Query(WorldFile, "SELECT name FROM document WHERE name = 'garden' OR text LIKE '%Mood%'"))
        );

        int[] Levels() => [.. Player.Get<CharacterBook>().Characters.Select(owned => owned.Level)];
    }

    [Theory]
    [InlineData(
        "gacha",
        """{"Progress":{"7":{"Run":5,"IsSeen":true},"8":{"Run":0}},"Before":{"7":{"Run":4,"Chosen":[1]}},"Stamps":{"1":3}}""",
        """{"Stamps":{"1":3},"Runs":{"7":{"Number":5,"Value":{"IsSeen":true},"Before":{"Number":4,"Value":{"Chosen":[1]}}},"8":{"Number":0,"Value":{}}}}"""
    )]
    [InlineData("shops", """{"Bought":{"1001":{"2":{"Round":9,"Count":3}}}}""", """{"Bought":{"1001":{"2":{"Number":9,"Value":3}}}}""")]
    [InlineData(
        "season-passes",
        """{"Steps":{"1":{"Number":4,"Value":{"0":2}},"2":{"Number":9,"Value":{}}},"Left":{"1":{"Run":5},"2":{"Run":8}}}""",
        """{"Steps":{"1":{"Number":5,"Value":{}},"2":{"Number":9,"Value":{}}}}"""
    )]
    [InlineData(
        "missions",
        """{"Sheets":{"2":{"Value":{"Progress":{"201":1,"203":1}},"Before":{"Value":{"Progress":{"203":1}}}},"11":{"Value":{"Progress":{"1103":1}}}}}""",
        """{"Sheets":{"2":{"Value":{"Progress":{"201":1,"203":1000}},"Before":{"Value":{"Progress":{"203":1000}}}},"11":{"Value":{"Progress":{"1103":1}}}}}"""
    )]
    [InlineData("story", """{"Read":[80000101],"Released":[5]}""", """{"Read":[80000101],"Released":[5,80000102]}""")]
    public void What_players_of_the_first_version_have_is_carried_over(string document, string before, string after) =>
        Assert.Equal(after, Upgrades.All.Take(6).ToArray().Carry(new StoredDocument(1, document, before))!.Text);

    [Fact]
    public async Task A_retired_item_becomes_its_successor_in_the_bag_and_in_the_box()
    {
        await SignIn();
        int held = Held(Drink);
        Arrange(call =>
        {
            call.Player.Get<ItemBook>().Add(Reward.Item(GoneItem, 3), call.Now);
            call.Player.Get<ItemBook>().Add(Reward.Item(GoneItem, 4) with { Until = call.AfterDays(2) }, call.Now);
            call.SendPresent(Reward.Item(GoneItem, 5), "");
        });

        later = [Upgrade.RetireItem(GoneItem, instead: Drink)];
        await Restart();

        Assert.Equal((held + 7, Reward.Item(Drink, 5)), (Held(Drink), Player.Get<PresentBook>().Waiting[^1].Reward));
    }

    [Fact]
    public async Task A_world_that_a_step_spoils_stays_as_it_was()
    {
        await SignIn();
        IReadOnlyList<Upgrade> faulty = [.. Upgrades.All, Upgrade.Edit("bag", "", bag => bag["Lasting"] = "spoilt")];
        await Restart(meanwhile: () =>
        {
            byte[] before = File.ReadAllBytes(WorldFile);
            Assert.Throws<UnplayableWorldException>(() => new World(Server.World.Options with { Upgrades = faulty }));
            Assert.Equal(before, File.ReadAllBytes(WorldFile));
        });
    }

    [Fact]
    public async Task The_largest_present_can_be_read_again()
    {
        await SignIn();
        Arrange(call => call.SendPresent(Reward.Coins(int.MaxValue), ""));
        await Restart();
        Assert.Equal(Reward.Coins(int.MaxValue), Player.Get<PresentBook>().Waiting[^1].Reward);
    }
}
