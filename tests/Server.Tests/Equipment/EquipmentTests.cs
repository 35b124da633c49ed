using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class EquipmentTests : ServerTestBase
{
    const int Medal = 19005;
    const int Akari = 1001001;

    async Task<EquipListResultEntity> List() => (await Ask<EquipListRepository>(ApiName.EquipList)).result;

    async Task<EquipListEntity[]> Pieces() => [.. (await List()).equip_part_list.SelectMany(part => part.equip_list)];

    Task<EquipSellRepository> Sell(IEnumerable<int> serials) =>
        Ask<EquipSellRepository>(ApiName.EquipSell, new EquipSellRequest { u_equip_id_list = [.. serials] });

    Task<EquipPossessionExpansionRepository> Expand(int steps) =>
        Ask<EquipPossessionExpansionRepository>(
            ApiName.EquipPossessionExpand,
            new EquipPossessionExpansionRequest { expanded_count = steps }
        );

    async Task<int> SwitchLock(int serial) =>
        (await Ask<EquipProtectionRepository>(ApiName.EquipProtection, new EquipProtectionRequest { u_equip_id = serial })).result.lock_flg;

    [Fact]
    public async Task The_list_has_three_parts_also_when_they_are_empty_and_marks_a_piece_as_new_once()
    {
        await SignIn();
        Arrange(call =>
        {
            call.Player.Get<EquipmentBook>().Pieces.Clear();
            call.Grant(Reward.Equipment(20001));
        });
        EquipListResultEntity list = await List();
        Assert.Equal([(1, 0), (2, 1), (3, 0)], list.equip_part_list.Select(part => (part.equip_part, part.equip_count)));
        Assert.Equal(1, list.equip_part_list[1].equip_list[0].notice_flg);
        Assert.Equal(0, (await Pieces())[0].notice_flg);
    }

    [Fact]
    public async Task The_lock_switches_and_lasts()
    {
        await SignIn();
        int serial = (await Pieces()).First(piece => piece.lock_flg == 0).u_equip_id;
        Assert.Equal(1, await SwitchLock(serial));
        await Restart();
        Assert.Equal(0, await SwitchLock(serial));
        await SwitchLock(99999);
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
    }

    [Fact]
    public async Task Slots_are_bought_up_to_the_limit()
    {
        await SignIn();
        EquipmentGrowth.Space slots = EquipmentGrowth.Values.Slots;
        Arrange(call => call.Grant(Reward.Coins((slots.Most - slots.First) / slots.Step * slots.Price)));
        int money = Held(ItemTable.Coin);
        Assert.Equal(slots.First + 3 * slots.Step, (await Expand(3)).result.max_equip_count);
        Assert.Equal(money - 3 * slots.Price, Envelope.user_data.total_currency);
        Assert.Equal(slots.Most, (await Expand((await List()).expanded_count_limit)).result.max_equip_count);
        await Expand(1);
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
        Assert.Equal(0, (await List()).expanded_count_limit);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    [InlineData(20)] // More than the money buys.
    [InlineData(int.MaxValue)]
    public async Task An_expansion_that_cannot_be_changes_nothing(int steps)
    {
        await SignIn();
        int money = Held(ItemTable.Coin);
        await Expand(steps);
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
        Assert.Equal((100, money), ((await List()).max_equip_count, Held(ItemTable.Coin)));
    }

    [Fact]
    public async Task A_sale_pays_what_the_list_promised_and_takes_worn_pieces_off()
    {
        await SignIn();
        EquipListEntity[] owned = [.. (await Pieces()).Where(piece => piece.lock_flg == 0)];
        EquipListEntity[] sold = [owned.First(piece => piece.equipped_unit.unit_id == Akari), owned.First(piece => piece.rarity == 3)];
        (int money, int medals, int power) = (Held(ItemTable.Coin), Held(Medal), Power());

        EquipSellResultEntity paid = (await Sell(sold.Select(piece => piece.u_equip_id))).result;
        Assert.Equal((sold.Sum(piece => piece.sell_data.get_currency), 10), (paid.get_currency, paid.get_coin));
        Assert.Equal((money + paid.get_currency, medals + paid.get_coin), (Held(ItemTable.Coin), Held(Medal)));
        Assert.Empty((await Pieces()).IntersectBy(sold.Select(piece => piece.u_equip_id), piece => piece.u_equip_id));
        Assert.True(Power() < power);

        int Power() => Arrange(call => call.StatsOf(call.Player.Get<CharacterBook>().Find(Akari)!).Power());
    }

    [Theory]
    [InlineData("none")]
    [InlineData("twice")]
    [InlineData("locked")]
    [InlineData("too many")]
    [InlineData("foreign")]
    public async Task A_sale_that_is_refused_changes_nothing(string fault)
    {
        await SignIn();
        EquipListEntity[] owned = await Pieces();
        int[] free = [.. owned.Where(piece => piece.lock_flg == 0).Select(piece => piece.u_equip_id)];
        int money = Held(ItemTable.Coin);
        await Sell(
            fault switch
            {
                "none" => [],
                "twice" => [free[0], free[0]],
                "locked" => [free[0], owned.First(piece => piece.lock_flg > 0).u_equip_id],
                "too many" => free[..51],
                _ => [free[0], 99999],
            }
        );
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
        Assert.Equal((owned.Length, money), ((await Pieces()).Length, Held(ItemTable.Coin)));
    }

    [Fact]
    public async Task Every_kind_tells_its_phases_whether_it_is_owned_or_not()
    {
        await SignIn();
        foreach (Equipment kind in EquipmentTable.All)
        {
            EquipDetailEntity detail = (
                await Ask<EquipDetailRepository>(ApiName.EquipDetail, new EquipDetailRequest { equip_id = kind.Id })
            ).result;
            PictureBookEquipPhaseStatusEntity[] phases = detail.phase_status_list;
            Assert.Equal(
                kind.CanResonate ? (3, 3, kind.Owner) : (2, -1, -1),
                (phases.Length, detail.max_resonance_count, detail.exclusive_unit_id)
            );
            Assert.Equal(1, phases[0].lv);
            Assert.All(phases[1..], phase => Assert.Equal((phase.max_lv, 4), (phase.lv, phase.limit_break_count)));
            Assert.All(phases.Zip(phases[1..]), pair => Assert.True(Total(pair.First) < Total(pair.Second), kind.Name));
        }

        static int Total(PictureBookEquipPhaseStatusEntity phase) => phase.parameter_list.Sum(parameter => parameter.parameter_value);
    }
}
