using VEM.Network.Domain;
using VEM.Rules.Stats;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests of a character's status and power, and of the records that contain them.</summary>
public sealed class StatsTests : ServerTestBase
{
    [Theory]
    // With a wait of 18 and an EX rate of 50, both factors of the formula are 1: 1000 + 5 × 200 × 1.05 + 5 × 10 + 450 + 400 × 2.
    [InlineData(18, 50, 0, 3350)]
    [InlineData(18, 50, 3, 4850)]
    // Half the wait multiplies "5 × 200 × 1.05" and "450" by 2^2.5. Four times the EX rate multiplies "450" by 8.
    [InlineData(9, 50, 0, 10335)]
    [InlineData(18, 200, 0, 6500)]
    public void Power_follows_its_formula(int wait, int exRate, int secondSkill, int power)
    {
        var own = new StatusEntity
        {
            hp = 1000,
            attack = 200,
            critical = 1000,
            init_ex_gauge = 10,
            min_wt = wait - 1,
            max_wt = wait + 1,
            ex_gauge_rate = exRate,
        };
        Assert.Equal(power, new CharacterStats(new UnitStatusEntity { base_data = own }, default, 2, secondSkill).Power());
    }

    [Fact]
    public void Love_and_equipment_raise_every_value_and_shorten_the_wait()
    {
        var own = new StatusEntity
        {
            hp = 1000,
            attack = 200,
            critical = 1000,
            init_ex_gauge = 10,
            max_ex_gauge = 400,
            ex_gauge_rate = 50,
            min_wt = 18,
            max_wt = 22,
            weight = 30,
        };
        var love = new StatusEntity
        {
            hp = 100,
            attack = 20,
            critical = 100,
            init_ex_gauge = 1,
            ex_gauge_rate = 5,
            min_wt = 2,
            max_wt = 3,
        };
        var worn = new EquipmentStats(Hp: 10, Attack: 2, ExRate: 1, Critical: 10, FirstEx: 2, Wait: 0, EnchantPower: 0);
        var stats = new CharacterStats(new UnitStatusEntity { base_data = own, add_love_lv = love }, worn, 1, 0);

        StatusEntity total = stats.Total();
        Assert.Equal((1110, 222, 1110), (total.hp, total.attack, total.critical));
        Assert.Equal((13, 400, 56, 30), (total.init_ex_gauge, total.max_ex_gauge, total.ex_gauge_rate, total.weight));
        Assert.Equal((16, 19), (total.min_wt, total.max_wt));
        // It doesn't matter for her power where the values come from.
        Assert.Equal(new CharacterStats(new UnitStatusEntity { base_data = total }, default, 1, 0).Power(), stats.Power());

        total = (stats with { Equipment = worn with { Wait = 17 } }).Total();
        Assert.Equal((1, 2), (total.min_wt, total.max_wt));
    }

    [Fact]
    public void Enchants_are_part_of_her_own_status_and_plain_parameters_are_not()
    {
        OwnedCharacter akari = OwnedCharacter.Fresh(1001001) with { LoveLevel = 4 };
        var sword = new OwnedEquipment { Id = 10001, Level = 2 };
        var pendant = new OwnedEquipment { Id = 31003, Enchants = [new(4000, 2.5f), new(4000, 2.5f), new(4004, 1.1f), new(3001, 8)] };
        UnitEntity unit = akari.AsEntity(sword.AsEntity(), pendant.AsEntity());
        StatusEntity own = unit.status_data.base_data;
        StatusEntity love = unit.status_data.add_love_lv;

        Aptitude bare = akari.Who.Status;
        (int hp, int attack, int critical) = (bare.Hp.At(1, akari.MaxLevel), bare.Attack.At(1, akari.MaxLevel), bare.Critical);
        CharacterGrowth.LoveLevel[] levels = CharacterGrowth.Values.Love[..(akari.LoveLevel + 1)];
        Assert.Equal(
            (hp, attack, critical),
            (unit.base_status_data.base_data.hp, unit.base_status_data.base_data.attack, unit.base_status_data.base_data.critical)
        );
        // The two attack enchantments of 2.5% are added before rounding, so they count as 5%.
        Assert.Equal((hp, attack + Share(5, attack), critical + 110), (own.hp, own.attack, own.critical));
        Assert.Equal(
            (
                Share(levels.Sum(level => level.Hp), hp),
                Share(levels.Sum(level => level.Attack), attack),
                (int)levels.Sum(level => level.Critical)
            ),
            ((int)love.hp, love.attack, love.critical)
        );
        Assert.Equal(hp + love.hp + ValueOf(unit.equip_data[1]), unit.team_hp);
        // Akari is a swordswoman, so a sword counts one and a half times for her.
        Assert.Equal(own.attack + love.attack + Share(150, ValueOf(unit.equip_data[0])), akari.StatsWith(unit.equip_data).Total().attack);

        // The rare enchantment counts only after resonance has unlocked its place.
        int opened = akari.AsEntity(sword.AsEntity(), (pendant with { Resonance = 1 }).AsEntity()).power;
        Assert.Equal(unit.equip_data[1].enchant_frame_list[3].enchant_data.power, opened - unit.power);

        static int Share(float percent, int of) => (int)Math.Ceiling((decimal)percent * of / 100);
        static int ValueOf(EquipListEntity piece) => piece.parameter_list[0].parameter_value;
    }

    [Fact]
    public void Everything_can_be_described_and_growth_makes_stronger()
    {
        Assert.All(CharacterTable.All, who =>
            Assert.True(OwnedCharacter.FullyGrown(who.Id).AsEntity().power > 4 * OwnedCharacter.Fresh(who.Id).AsEntity().power)
        );
        Assert.All(EquipmentTable.All, kind => Assert.NotEmpty(
                new OwnedEquipment { Id = kind.Id }
                    .AsEntity()
                    .parameter_list
            ));
        Assert.Equal(Enum.GetValues<EquipmentParameter>(), EquipmentTable.All.SelectMany(kind => kind.Parameters.Keys).Distinct().Order());
    }

    [Fact]
    public async Task A_step_is_flagged_while_it_can_be_paid_and_brings_something()
    {
        await SignIn();
        foreach (int id in (int[])[1001001, 1013001])
            Arrange(call => call.Grant(CharacterGrowth.Values.BreakCost(call.Player.Get<CharacterBook>().Get(id))!));
        Assert.Equal((1, 0, 0, 1), Flags(1001001));
        Assert.Equal((1, 0, 0, 0), Flags(1002001));
        Assert.Equal((1, 0, 1, 0), Flags(1013001));
        Arrange(call => call.Player.Get<CharacterBook>().Get(1001001).Level = CharacterGrowth.Values.Caps[0]);
        Assert.Equal((1, 1, 0, 1), Flags(1001001));
        Arrange(call => call.Pay(Reward.Coins(call.Held(ItemTable.Coin))));
        Assert.Equal((0, 0, 0, 1), Flags(1001001));

        (int, int, int, int) Flags(int id)
        {
            StrengthenFlagEntity flags = Arrange(call => call.Describe(call.Player.Get<CharacterBook>().Find(id)!)).strengthen_flag_list;
            return (flags.ex_skill_stren_flag, flags.lv_limit_flag, flags.limit_break_flag, flags.core_lv_flag);
        }
    }
}
