using VEM.Network.Domain;
using VEM.Rules.Stats;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests of raising characters. The player's first character has five stars.</summary>
public sealed class GrowthTests : ServerTestBase
{
    const int Akari = 1001001;
    const int Ruri = 1002001;
    const int Stone = 12003;

    async Task<UnitEntity> Unit(int id = Akari) =>
        (await Ask<UnitDetailRepository>(ApiName.UnitDetail, new UnitDetailRequestEntity { unit_id = id })).result;

    async Task<(long Hp, int Attack)> Figures(int id = Akari)
    {
        UnitStatusEntity status = (await Unit(id)).status_data;
        return (status.base_data.hp + status.add_love_lv.hp, status.base_data.attack + status.add_love_lv.attack);
    }

    async Task<int> Take((ApiName Name, IRequest Request) step)
    {
        await Ask<CommonRepository>(step.Name, step.Request);
        return Envelope.code;
    }

    static (ApiName, IRequest) Train(int id, params (int Item, int Count)[] items) =>
        (
            ApiName.UnitStrengthenExec,
            new LvStrengthenExecRequestEntity { unit_id = id, mtrl_list = Uses<LvStrengthenExecMaterialEntity>(items) }
        );

    static (ApiName, IRequest) Give(int id, params (int Item, int Count)[] items) =>
        (ApiName.LoveLevelExec, new LoveLvUpExecRequestEntity { unit_id = id, mtrl_list = Uses<LoveLvUpUseMtrlEntity>(items) });

    static T[] Uses<T>((int Item, int Count)[] items)
        where T : GrowthUseItemEntity, new() => [.. items.Select(use => new T { item_id = use.Item, use_count = use.Count })];

    static (ApiName, IRequest) Release(int id, int count) =>
        (ApiName.LvLimitExec, new LevelLimitExecRequestEntity { unit_id = id, exec_count = count });

    static (ApiName, IRequest) Break(int id, int count) =>
        (ApiName.RarityUpExec, new RarityUpExecRequestEntity { unit_id = id, exec_count = count });

    static (ApiName, IRequest) Raise(int id, params (int Slot, int Count)[] steps)
    {
        ExSkillStrengthenRequestEntity[] list =
        [
            .. steps.Select(step => new ExSkillStrengthenRequestEntity
            {
                ex_skill_id = CharacterSkills.Of(id).ExSkill(step.Slot, level: 1).skill_id,
                exec_count = step.Count,
            }),
        ];
        return (ApiName.ExSkillStrengthenExec, new ExSkillStrengthenExecRequestEntity { unit_id = id, exec_strengthen_list = list });
    }

    [Fact]
    public async Task Levels_and_stars_add_what_their_rows_have_promised()
    {
        await SignIn();
        var (hp, attack) = await Figures();
        var page = (
            await Ask<UnitLvStrengthenRepository>(ApiName.UnitStrengthenDetail, new LvStrengthenRequestEntity { unit_id = Akari })
        ).result;
        int total = page.total_exp + 3 * page.mtrl_list.Single(item => item.item_id == Stone).eff_value;
        LvGrowthEntity[] reached = [.. page.lv_list.Where(row => row.start_total_exp <= total)];
        await Take(Train(Akari, (Stone, 3)));
        Assert.Equal((reached[^1].lv, total, 0), ((await Unit()).lv, (await Unit()).total_exp, Held(Stone)));
        Assert.Equal((hp + reached.Sum(row => row.diff_hp), attack + reached.Sum(row => row.diff_attack)), await Figures());

        (hp, attack) = await Figures(Ruri);
        var stars = (await Ask<RarityUpDataResultRepository>(ApiName.RarityUp, new RarityUpDataRequestEntity { unit_id = Ruri })).result;
        RarityListEntity star = Assert.Single(stars.rarity_list);
        Arrange(call => call.Grant(Reward.Item(31002, star.cost_item_list[0].cost_count - stars.mtrl_list[0].have_count)));
        await Take(Break(Ruri, 1));
        Assert.Equal((hp + star.diff_hp, attack + star.diff_attack), await Figures(Ruri));
        Assert.Equal((0, 1), (Held(31002), (await Unit(Ruri)).skill_data[1].is_unlock));

        (hp, attack) = await Figures(Ruri);
        stars = (await Ask<RarityUpDataResultRepository>(ApiName.RarityUp, new RarityUpDataRequestEntity { unit_id = Ruri })).result;
        RarityListEntity core = Assert.Single(stars.rarity_list);
        Arrange(call => call.Grant(Reward.Item(31002, core.cost_item_list[0].cost_count)));
        await Take(Break(Ruri, 1));
        Assert.True(core is { diff_hp: > 0, diff_attack: > 0 });
        Assert.Equal((hp + core.diff_hp, attack + core.diff_attack), await Figures(Ruri));
    }

    [Fact]
    public async Task Love_brings_what_its_table_has_promised_and_its_voices_are_heard_at_home()
    {
        await SignIn();
        Arrange(call => call.Grant(Reward.Item(21008, 30)));
        var page = (
            await Ask<LoveLvUpDataResultRepository>(ApiName.LoveLevelData, new LoveLvUpDataRequestEntity { unit_id = Akari })
        ).result;
        await Take(Give(Akari, (21008, 30)));
        int hp = Bonus.OfLove(page.love_lv_list.Sum(row => row.status.hp_bonus_rate), page.base_hp);
        int attack = Bonus.OfLove(page.love_lv_list.Sum(row => row.status.attack_bonus_rate), page.base_attack);
        Assert.Equal((page.base_hp + page.ability_hp_bonus + hp, page.base_attack + page.ability_attack_bonus + attack), await Figures());
        Assert.Equal(2, page.love_lv_list.Sum(row => row.unlock_adv_list.Length));

        var home = (await Ask<HomeDataRepository>(ApiName.HomeData)).result.home_unit_list.Single(unit => unit.unit_illust_id == Akari);
        Assert.All(page.love_lv_list.SelectMany(row => row.unlock_voice_list), voice =>
            Assert.Contains(home.voice_list, line => line.voice_id == voice.voice_id)
        );
        Assert.All(CharacterTable.All, who => Assert.Equal(3, Nourishment.Values.GiftsFor(who.Id).Count));
        Assert.All(ItemTable.All.Where(item => item.Use == ItemUse.Present), gift =>
            Assert.Contains(CharacterTable.All, who => who.Gifts.Contains(gift.Id))
        );
    }

    [Fact]
    public async Task A_wrong_step_is_refused_and_changes_nothing()
    {
        await SignIn();
        Arrange(call => call.Grant(Reward.Item(15001, 4), Reward.Item(15002, 2)));
        (ApiName, IRequest)[] steps =
        [
            Train(Akari),
            Train(Akari, (Stone, 0)),
            Train(Akari, (Stone, 4)),
            Train(Akari, (Stone, int.MaxValue)),
            Train(Akari, (Stone, 1), (Stone, 1)),
            Train(Akari, (13001, 1)),
            Give(Akari, (21001, 1)),
            Give(Akari, (21004, -1)),
            Release(Akari, 0),
            Release(Akari, 2),
            Release(Akari, int.MaxValue),
            Break(Akari, 0),
            Break(Akari, 2),
            Break(Ruri, 1),
            Raise(Akari),
            Raise(Ruri, (1, 1)),
            Raise(Akari, (1, 1), (1, 1)),
            Raise(Akari, (0, 1), (1, 1)),
            Raise(Akari, (0, int.MaxValue)),
            Release(1016001, 1),
        ];
        async Task<string> State() => WireJson.Write(await Unit()) + string.Join(' ', ItemTable.All.Select(item => Held(item.Id)));
        string before = await State();
        foreach ((ApiName, IRequest) step in steps)
            Assert.Equal(Refusal.NoticeOnly, await Take(step));
        Assert.Equal(before, await State());
    }

    [Fact]
    public async Task The_seasoned_gift_code_takes_one_character_to_every_end()
    {
        const int Chitose = 1013001;
        await SignIn();
        await Ask<CommonRepository>(ApiName.Serialcode, new SerialcodeRequest { serial_code = "ALLTHESTARS777" });
        (ApiName, IRequest)[] steps =
        [
            Release(Chitose, 4),
            Train(Chitose, (12005, 40)),
            Break(Chitose, 3),
            Break(Chitose, 3),
            Raise(Chitose, (0, 4), (1, 4)),
            Give(Chitose, (21002, 16)),
        ];
        DeedKind[] counted = [DeedKind.LevelLimitReleased, DeedKind.ExSkillRaised];
        long[] before = [.. counted.Select(Player.Get<DeedBook>().Of)];
        foreach ((ApiName, IRequest) step in steps)
            Assert.NotEqual(Refusal.NoticeOnly, await Take(step));
        Assert.Equal([4, 8], counted.Zip(before, (kind, count) => Player.Get<DeedBook>().Of(kind) - count));
        OwnedCharacter grown = Arrange(call => call.Player.Get<CharacterBook>().Get(Chitose));
        Assert.Equal(OwnedCharacter.FullyGrown(Chitose), grown with { Serial = 0, IsNew = false });

        foreach (
            (ApiName, IRequest) step in new[]
            {
                Release(Chitose, 1),
                Train(Chitose, (12005, 1)),
                Break(Chitose, 1),
                Raise(Chitose, (0, 1)),
                Give(Chitose, (21009, 1)),
            }
        )
            Assert.Equal(Refusal.NoticeOnly, await Take(step));
    }
}
