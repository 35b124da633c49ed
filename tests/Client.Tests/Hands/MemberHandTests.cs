using VEM.Server;

namespace VEM.Tests;

/// <summary>What changes a character or a team without a question, and appears where she has tapped somebody.</summary>
public sealed class MemberHandTests : HandTestBase
{
    const int Sword = 10003;

    /// <summary>In a long list, she taps a card that lies where her page has the button.</summary>
    [Theory]
    [InlineData(0.35)]
    [InlineData(0.5)]
    [InlineData(0.6)]
    public void Steady_taps_into_a_characters_page_take_off_no_equipment(double pause)
    {
        play.Arrange(call =>
        {
            int[] all = [.. CharacterTable.All.Select(each => each.Id)];
            call.Grant(all.Select(Reward.Character));
            call.Player.Get<EquipmentBook>().Pieces =
            [
                .. all.Select(
                    (each, place) =>
                        new OwnedEquipment
                        {
                            Id = Sword,
                            Serial = place + 1,
                            Wearer = each,
                        }
                ),
            ];
        });
        play.GoTo(Presenter.Chara);
        play.Tap(CharacterTable.Get(Akari).Name);
        play.Tap("装備", near: "tab");
        Vector2 button = StageSearch.MiddleOf(play.Find("すべて外す")!);
        play.Back();
        play.Host.Run(2);
        var asked = new List<ApiName>();
        play.Server.Interfere = name =>
        {
            asked.Add(name);
            return null;
        };
        TapUntil(() => play.Sees("すべて外す"), button, pause);
        play.Host.Click([1.0 / 30], [.. Enumerable.Range(0, 6).Select(i => (button, i * pause))]);
        Assert.DoesNotContain(ApiName.CharaRemoveEquip, asked);
        play.Host.Run(1);
        play.Host.Tap(button);
        play.Settle();
        Assert.Contains(ApiName.CharaRemoveEquip, asked);
    }

    /// <summary>She closes the details of a material by tapping beside them, where the button lies that uses up what she has chosen.</summary>
    [Theory]
    [InlineData("acceptBtn", ApiName.UnitStrengthenExec)]
    [InlineData("強化する", ApiName.EquipStrengExec)]
    public void Steady_taps_that_close_a_materials_details_use_none_of_it(string button, ApiName endpoint)
    {
        const double Pause = 0.5;
        play.Arrange(call =>
        {
            call.Player.Get<EquipmentBook>().Pieces = [new() { Id = Sword, Serial = 1 }];
            call.Grant(SmithyPrices.Values.Ores.Select(ore => Reward.Item(ore.Item, 9)));
        });
        if (endpoint == ApiName.EquipStrengExec)
            play.GoTo(
                Presenter.Equip,
                new EquipPresenterElementsModel(
                    EquipSubPresenterType.EquipStrengthen,
                    EquipData: new() { U_Id = 1 },
                    IsDirectStrengthen: true
                )
            );
        else
            play.GoTo(
                Presenter.Chara,
                new PreparetionDetailPresenterElementsModel((int)CharaSubPresenterType.Detail, Akari, [Akari], UnitType.Chara)
                {
                    TabId = (int)CharaDetailTabType.StrengthenChara,
                }
            );
        var asked = new List<ApiName>();
        play.Server.Interfere = name =>
        {
            asked.Add(name);
            return null;
        };
        play.Tap("Plus");
        play.Host.Tap(play.Find<MaterialRowView>()!.Object.GetInChildren<CommonIconView>()!.Object);
        play.Settle();
        play.Host.Run(2);
        Vector2 place = StageSearch.MiddleOf(play.Find(button)!);
        TapUntil(() => Popups == 0, place, Pause);
        play.Host.Click([1.0 / 30], [.. Enumerable.Range(0, 6).Select(i => (place, i * Pause))]);
        Assert.DoesNotContain(endpoint, asked);
        play.Host.Run(1);
        play.Host.Tap(place);
        Assert.True(play.Host.RunUntil(() => asked.Contains(endpoint)), play.Describe());
    }

    /// <summary>The list of members has its own buttons there, which save or give up all that she has changed in the team.</summary>
    [Theory]
    [InlineData("キャンセル", 0.2, 2)]
    [InlineData("キャンセル", 0.5, 6)]
    [InlineData("装備する", 0.28, 2)]
    [InlineData("装備する", 0.5, 6)]
    [InlineData("backBtn", 0.2, 2)]
    [InlineData("backBtn", 0.28, 2)]
    public void Taps_that_leave_the_equipment_keep_the_edited_team(string button, double pause, int taps)
    {
        play.GoTo(Presenter.Team);
        play.Tap(CharacterTable.Get(Akari).Name);
        play.Tap("装備");
        play.Tap("防具");
        play.WaitFor("装備する");
        play.Host.Run(1);
        Vector2 place = StageSearch.MiddleOf(play.Find(button)!);
        play.Host.Click([1.0 / 30], [.. Enumerable.Range(0, taps).Select(i => (place, i * pause))]);
        play.Settle();
        Assert.True(play.Sees("決定"), play.Describe());
        play.Tap("キャンセル");
        Assert.True(play.Sees("おまかせ編成"), play.Describe());
    }

    /// <summary>Somebody else lies there in the list, and would take the member's place.</summary>
    [Theory]
    [InlineData(0.35)]
    [InlineData(0.5)]
    public void Steady_taps_on_a_member_replace_her_only_when_the_list_can_be_noticed(double pause)
    {
        play.Arrange(call => call.SaveTeam(TeamSet.Ordinary, 1, new Server.Team([Akari], [])));
        play.GoTo(Presenter.Team);
        Vector2 portrait = StageSearch.MiddleOf(play.Find(CharacterTable.Get(Akari).Name)!) + new Vector2(0, 167);
        TapUntil(() => First() is not null, portrait, pause);
        double start = Clock.RealNow;
        TapUntil(() => First() != Akari, portrait, pause);
        Assert.InRange(Clock.RealNow - start, 0.8, 2);

        int? First() => play.Find<TeamListView>()?.assigneds.Object.GetInChildren<AssigndUnitItemView>()?.CharaId;
    }
}
